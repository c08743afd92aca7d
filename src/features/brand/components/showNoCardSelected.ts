import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { searchTexts, selectionTexts } from '../brandTexts';

/** Nothing can be saved yet. */
export const showNoCardSelected = () =>
  showAlertCard(
    {
      backdrop: 'notice',
      title: selectionTexts.pleaseMakeSelectionText,
      message: selectionTexts.mustSelectCardText,
      closeAnswer: 'close',
      closeLabel: searchTexts.searchCardDialogCloseIcon,
      closeTestID: 'brandSelectorErrorDialogCloseButton',
      closesOutside: true,
    },
    { name: 'Multi Card Dialog' },
  );
