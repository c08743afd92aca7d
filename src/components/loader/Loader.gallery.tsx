import { observer } from 'mobx-react-lite';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AnimatedLoaderView } from './AnimatedLoaderView';
import { withLoader } from './withLoader';

export default observer(function LoaderGallery() {
  return (
    <GalleryPart title="Loader">
      <Example name="In a page that is loading">
        <AnimatedLoaderView />
      </Example>
      <Example name="Over the whole app, for three seconds">
        <PrimaryButton onPress={() => withLoader(() => new Promise(resolve => setTimeout(resolve, 3000)))}>
          Wait
        </PrimaryButton>
      </Example>
    </GalleryPart>
  );
});
