import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { cta, pageTexts, spokenText, text } from '@/content/pageTexts';

const texts = pageTexts('secureMessageCenterMessageDetailPage', {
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

/** Asks before an unsent message is left; true when the draft may go. */
export async function showLeaveDraftDialog(): Promise<boolean> {
  const isGivenUp = await showAlertCard<boolean>(
    {
      title: texts.smcDetailCancelOverlay,
      message: texts.smcDetailCancelBody,
      buttons: [
        {
          answer: true,
          label: texts.smcDetailLeaveCta,
          spoken: texts.smcDetailLeaveCtaAccessibility,
          testID: 'smcCancelDialogContinueCancelButton',
        },
        {
          answer: false,
          label: texts.smcDetailContinueCta,
          spoken: texts.smcDetailContinueCtaAccessibility,
          look: 'secondary',
          testID: 'smcCancelDialogContinueDraftButton',
        },
      ],
      closeAnswer: false,
      closeLabel: texts.smcDetailCloseButtonCta,
    },
    { name: 'SMC-Cancel Nag' },
  );
  return isGivenUp ?? false;
}
