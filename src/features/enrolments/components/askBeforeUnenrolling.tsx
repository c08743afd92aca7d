import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { IconDisc } from '@/design-system/icons/IconDisc';
import { unenrollTexts as texts } from '../texts/paperlessTexts';

/** Paper statements may cost something: nobody should go back to them by mistake. */
export const askBeforeUnenrolling = () =>
  showAlertCard<'unenroll' | 'keep'>(
    {
      type: 'wideSheet',
      title: texts.title,
      picture: <IconDisc icon="paperless" size={80} />,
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
