import { observer } from 'mobx-react-lite';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { type ButtonSize, PrimaryButton, SecondaryButton, TertiaryButton } from './DesignButton';

const nothing = () => undefined;
const sizes: ButtonSize[] = ['small', 'mediumSmall', 'medium', 'large'];
const kinds = { PrimaryButton, SecondaryButton, TertiaryButton };

export default observer(function ButtonGallery() {
  return (
    <GalleryPart title="Buttons">
      {Object.entries(kinds).map(([name, Button]) => (
        <Example key={name} name={name}>
          <Button onPress={nothing}>Pay now</Button>
          <Button onPress={nothing} disabled>
            Disabled
          </Button>
        </Example>
      ))}
      <Example name="On a page that is dark in our own palette" dark>
        {Object.entries(kinds).map(([name, Button]) => (
          <Button key={name} onPress={nothing}>
            Pay now
          </Button>
        ))}
        <PrimaryButton onPress={nothing} disabled>
          Disabled
        </PrimaryButton>
      </Example>
      {sizes.map(size => (
        <Example key={size} name={size}>
          <PrimaryButton onPress={nothing} size={size}>
            Pay now
          </PrimaryButton>
        </Example>
      ))}
      <Example name="A long label">
        <SecondaryButton onPress={nothing}>Continue without automatic payments</SecondaryButton>
      </Example>
    </GalleryPart>
  );
});
