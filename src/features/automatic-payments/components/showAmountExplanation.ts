import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { learnMoreCloseTexts, learnMoreTexts, preferencesTexts } from '../texts/preferencesTexts';

/** Tells what the minimum payment and the statement balance are. */
export const showAmountExplanation = () =>
  showAlertCard(
    {
      type: 'bottomSheet',
      title: preferencesTexts.setAnAmount,
      message: learnMoreTexts.explanation,
      closeAnswer: 'close',
      closeLabel: learnMoreCloseTexts.close,
      closeTestID: 'commonAlertClose',
    },
    { name: 'Auto Pay Learn More Dialog' },
  );
