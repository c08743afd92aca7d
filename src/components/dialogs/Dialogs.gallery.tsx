import { observer } from 'mobx-react-lite';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { withLoader } from '../loader/withLoader';
import { showAppErrorDialog, showErrorDialogWithHaptics } from './showAppErrorDialog';

export default observer(function DialogsGallery() {
  return (
    <GalleryPart title="Dialogs">
      <Example name="A failure">
        <PrimaryButton onPress={() => showErrorDialogWithHaptics('Please try again later.')}>Fail</PrimaryButton>
      </Example>
      <Example name="A notice with two ways on">
        <PrimaryButton
          onPress={() =>
            showAppErrorDialog('<p>Your card is <b>locked</b>. Unlock it first.</p>', {
              title: 'Card locked',
              neutralTitle: true,
              primaryLabel: 'Unlock card',
              secondaryLabel: 'Not now',
            })
          }
        >
          Notice
        </PrimaryButton>
      </Example>
      <Example name="Three seconds of waiting">
        <PrimaryButton onPress={() => withLoader(() => new Promise(resolve => setTimeout(resolve, 3000)))}>
          Wait
        </PrimaryButton>
      </Example>
    </GalleryPart>
  );
});
