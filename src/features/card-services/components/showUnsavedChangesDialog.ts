import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { cta, pageTexts, text } from '@/content/pageTexts';

const texts = pageTexts('cardAlertsUpdate', {
  cardAlertsTitleUnsaved: text('card-alerts-title-unsaved', 'You have unsaved changes'),
  cardAlertsMessageUnsaved: text('card-alerts-message-unsaved', 'Select "Save changes" to confirm your selections.'),
  cardAlertsCtaSaveChanges: cta('card-alerts-cta-save-changes', 'Save changes'),
  cardAlertsSecondaryCta: cta('card-alerts-secondary-cta', 'Not now'),
});

/** Asks before changed settings are left, and saves them if wanted; true when they may get lost. */
export async function showUnsavedChangesDialog(save: () => unknown): Promise<boolean> {
  const choice = await showAlertCard<'save' | 'leave' | 'stay'>(
    {
      testID: 'key_app_error_dialog',
      backdrop: 'notice',
      title: texts.cardAlertsTitleUnsaved,
      message: texts.cardAlertsMessageUnsaved,
      buttons: [
        { answer: 'save', label: texts.cardAlertsCtaSaveChanges },
        { answer: 'leave', label: texts.cardAlertsSecondaryCta, look: 'secondary' },
      ],
      closeAnswer: 'stay',
    },
    { durationMs: 500 },
  );
  if (choice === 'save') save();
  return choice === 'leave';
}
