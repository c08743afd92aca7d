/*
 * Shows the buttons of this folder side by side, in their kinds, sizes and states, on white pages
 * and on dark ones. Each `Example` hands its own theme down to the buttons in it, so the same
 * markup can be drawn twice and differ only by the page it lies on.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { type ButtonSize, PrimaryButton, SecondaryButton, TertiaryButton } from './DesignButton';
import { InlineLinkWithIcon } from './InlineLinkWithIcon';
import { LoadMoreButton } from './LoadMoreButton';
import { ButtonBlockWithError } from './TwoButtonColumn';

/**
 * The buttons need an `onPress`, but here a tap should only show the pressed look.
 */
const nothing = () => undefined;
/**
 * Listed by hand: the type refuses a wrong name, but does not notice a missing one, so a new size
 * has to be added here, too.
 */
const sizes: ButtonSize[] = ['small', 'mediumSmall', 'medium', 'large'];
/**
 * The keys serve as captions and as React keys, so a kind added here turns up in both the light
 * and the dark examples.
 */
const kinds = { PrimaryButton, SecondaryButton, TertiaryButton };

/**
 * The long label has 35 characters, more than the 32 that `DesignButton` puts into one line, so it
 * shows the smaller text that may wrap. A shorter sentence would no longer show that case.
 */
export default observer(function ButtonsGallery() {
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
      <Example name="On a page that is dark in our own palette" isDark>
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
      <Example name="LoadMoreButton, InlineLinkWithIcon">
        <LoadMoreButton onPress={nothing}>Load more</LoadMoreButton>
        <View style={styles.room} />
        <InlineLinkWithIcon onPress={nothing}>See your alerts</InlineLinkWithIcon>
      </Example>
      <Example name="On a page that is dark in our own palette" isDark>
        <LoadMoreButton onPress={nothing}>Load more</LoadMoreButton>
        <View style={styles.room} />
        <InlineLinkWithIcon onPress={nothing}>See your alerts</InlineLinkWithIcon>
      </Example>
      <Example name="ButtonBlockWithError">
        <ButtonBlockWithError errorText="We could not save your choice. Try again in a few minutes.">
          <PrimaryButton onPress={nothing}>Save</PrimaryButton>
          <SecondaryButton onPress={nothing}>Cancel</SecondaryButton>
        </ButtonBlockWithError>
      </Example>
    </GalleryPart>
  );
});

/**
 * An example already leaves 8 between its children, so this empty view makes it 8 + 8 + 8 = 24
 * between the two buttons.
 */
const styles = StyleSheet.create({ room: { height: 8 } });
