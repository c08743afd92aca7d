import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { cta, pageTexts, text } from '@/content/pageTexts';

const draftTexts = pageTexts('secureMessageCenterMessageDetailPage', {
  smcDetailCancelOverlay: text('smc-detail-cancel-overlay', 'Are you sure you want to leave?'),
  smcDetailCancelBody: text('smc-detail-cancel-body', 'Your draft will not be saved.'),
  smcDetailLeaveCta: cta('smc-detail-leave-cta', 'Delete draft'),
  smcDetailContinueCta: cta('smc-detail-continue-cta', 'Continue draft'),
});

const changesTexts = pageTexts('cardAlertsUpdate', {
  cardAlertsTitleUnsaved: text('card-alerts-title-unsaved', 'You have unsaved changes'),
  cardAlertsMessageUnsaved: text('card-alerts-message-unsaved', 'Select "Save changes" to confirm your selections.'),
  cardAlertsCtaSaveChanges: text('card-alerts-cta-save-changes', 'Save changes'),
  cardAlertsSecondaryCta: text('card-alerts-secondary-cta', 'Not now'),
});

/** Asks before an unsent message is left; true when the draft may go. */
export async function showLeaveDraftDialog(): Promise<boolean> {
  const isGivenUp = await showAlertCard<boolean>(
    {
      title: draftTexts.smcDetailCancelOverlay,
      message: draftTexts.smcDetailCancelBody,
      buttons: [
        { answer: true, label: draftTexts.smcDetailLeaveCta },
        { answer: false, label: draftTexts.smcDetailContinueCta, look: 'secondary' },
      ],
      closeAnswer: false,
    },
    { name: 'SMC-Cancel Nag' },
  );
  return isGivenUp ?? false;
}

/** Asks before changed settings are left, and saves them if wanted; true when they may get lost. */
export async function showUnsavedChangesDialog(save: () => unknown): Promise<boolean> {
  const choice = await showAlertCard<'save' | 'leave' | 'stay'>(
    {
      testID: 'key_app_error_dialog',
      backdrop: 'notice',
      title: changesTexts.cardAlertsTitleUnsaved,
      message: changesTexts.cardAlertsMessageUnsaved,
      buttons: [
        { answer: 'save', label: changesTexts.cardAlertsCtaSaveChanges },
        { answer: 'leave', label: changesTexts.cardAlertsSecondaryCta, look: 'secondary' },
      ],
      closeAnswer: 'stay',
    },
    { durationMs: 500 },
  );
  if (choice === 'save') save();
  return choice === 'leave';
}
