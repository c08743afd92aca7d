import { observer } from 'mobx-react-lite';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { CoverIllustrationPainter } from './CoverIllustrationPainter';

export default observer(function IllustrationsGallery() {
  return (
    <GalleryPart title="Illustrations">
      <Example name="Instead of the page in the app switcher">
        <CoverIllustrationPainter />
      </Example>
    </GalleryPart>
  );
});
