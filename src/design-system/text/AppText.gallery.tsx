import { observer } from 'mobx-react-lite';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { AppText } from './AppText';
import { textStyleTokens } from './textStyles';

export default observer(function AppTextGallery() {
  return (
    <GalleryPart title="Text styles">
      {textStyleTokens.map(token => (
        <Example key={token} name={token}>
          <AppText token={token}>Your card, $12.50</AppText>
        </Example>
      ))}
    </GalleryPart>
  );
});
