import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { cta, pageTexts, spokenText, text } from '@/content/pageTexts';

const draftTexts = pageTexts('secureMessageCenterMessageDetailPage', {
  smcDetailCancelOverlay: text('smc-detail-cancel-overlay', 'Are you sure you want to leave?'),
  smcDetailCancelBody: text('smc-detail-cancel-body', 'Your draft will not be saved.'),
  smcDetailLeaveCta: cta(
    'smc-detail-leave-cta',
    'Delete draft',
    'Select to delete your new message and return to the Secure Message Center main screen',
  ),
  smcDetailContinueCta: cta('smc-detail-continue-cta', 'Continue draft', 'Continuing entering your new message'),
  smcDetailCloseButtonCta: spokenText(
    'smc-detail-close-button-cta',
    'Close the dialog and continue entering your new message',
  ),
});

const changesTexts = pageTexts('cardAlertsUpdate', {
  cardAlertsTitleUnsaved: text('card-alerts-title-unsaved', 'You have unsaved changes'),
  cardAlertsMessageUnsaved: text('card-alerts-message-unsaved', 'Select "Save changes" to confirm your selections.'),
  cardAlertsCtaSaveChanges: cta('card-alerts-cta-save-changes', 'Save changes'),
  cardAlertsSecondaryCta: cta('card-alerts-secondary-cta', 'Not now'),
});

/** Asks before an unsent message is left; true when the draft may go. */
export async function showLeaveDraftDialog(): Promise<boolean> {
  const isGivenUp = await showAlertCard<boolean>(
    {
      title: draftTexts.smcDetailCancelOverlay,
      message: draftTexts.smcDetailCancelBody,
      buttons: [
        {
          answer: true,
          label: draftTexts.smcDetailLeaveCta,
          spoken: draftTexts.smcDetailLeaveCtaAccessibility,
          testID: 'smcCancelDialogContinueCancelButton',
        },
        {
          answer: false,
          label: draftTexts.smcDetailContinueCta,
          spoken: draftTexts.smcDetailContinueCtaAccessibility,
          look: 'secondary',
          testID: 'smcCancelDialogContinueDraftButton',
        },
      ],
      closeAnswer: false,
      closeLabel: draftTexts.smcDetailCloseButtonCta,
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
