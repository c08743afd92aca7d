import { observer } from 'mobx-react-lite';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { CoverIllustrationPainter } from './CoverIllustrationPainter';
import { LoaderAnimation } from './LoaderAnimation';

export default observer(function IllustrationGallery() {
  return (
    <GalleryPart title="Illustrations">
      <Example name="Something is going on">
        <LoaderAnimation />
      </Example>
      <Example name="On a page that is dark in our own palette" dark>
        <LoaderAnimation />
      </Example>
      <Example name="Instead of the page in the app switcher">
        <CoverIllustrationPainter />
      </Example>
    </GalleryPart>
  );
});
