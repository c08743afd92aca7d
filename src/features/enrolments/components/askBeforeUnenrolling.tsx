import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { unenrollTexts as texts } from '../paperlessTexts';
import { PaperlessBadge } from './PaperlessBadge';

/** Paper statements may cost something: nobody should go back to them by mistake. */
export const askBeforeUnenrolling = () =>
  showAlertCard<'unenroll' | 'keep'>(
    {
      type: 'wideSheet',
      title: texts.title,
      picture: <PaperlessBadge />,
      message:
        texts.message + (LocalStorageService.readClientCapabilities().enablePaperStatementFee ? texts.feeMessage : ''),
      hasMargins: true,
      buttons: [
        { answer: 'unenroll', label: texts.unenroll },
        { answer: 'keep', label: texts.keep, spoken: texts.keepAccessibility, look: 'secondary' },
      ],
      closeAnswer: 'keep',
      closeLabel: texts.close,
    },
    { name: 'Paperless UnEnroll Cancel Dialog' },
  );
