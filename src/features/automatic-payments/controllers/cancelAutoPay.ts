import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { controllerOf } from '@/core/scopes/useController';
import { type AutoPayDetails, AutoPayRepository } from '@/features/payments/data/autoPay';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { autoPayTexts } from '../texts/autoPayTexts';
import { cancelAutoPayTexts, cancelledTitleTexts, manageAutoPayTexts as texts } from '../texts/manageAutoPayTexts';
import { fillAutoPayAgreementText } from './fillAutoPayAgreementText';

/** Asks first. It is cancelled when the bank says so; everything else is told, too. */
export async function cancelAutoPay(details: AutoPayDetails) {
  if (refuseDuringCardUpgrade() || !(await confirmCancelling(details))) return;
  const answer = await withLoader(() => controllerOf(AutoPayRepository).cancel(details));
  if (!answer.isRight() || answer.value === 'unknown') {
    const message = answer.isRight() ? autoPayTexts.outcomeUnknown : commonTexts.technicalGlitchError;
    showErrorDialogWithHaptics(message, alertTexts.loginPageAlertDialogTitle);
    return;
  }
  AdobeAnalyticsServices.adobeTrackAction('Confirm Autopay Dialog', 'Autopay Unenroll Completed', { loggedIn: true });
  // With it the pages of what is no more are closed.
  await PaymentRoutes.goPaymentInfo();
  controllerOf(AlertBannerManager).addAlert({ alertTitle: cancelledTitleTexts.title, content: texts.cancelled });
}

async function confirmCancelling({ accountEndingIn }: AutoPayDetails): Promise<boolean> {
  const answer = await showAlertCard<'cancel' | 'keep'>(
    {
      type: 'bottomSheet',
      title: texts.cancel,
      message: fillAutoPayAgreementText(cancelAutoPayTexts.question, accountEndingIn),
      hasMargins: true,
      buttons: [
        {
          answer: 'cancel',
          label: autoPayTexts.yesCancel,
          spoken: texts.cancelAccessibility,
          testID: 'cancelAutoPayButton',
        },
        { answer: 'keep', label: texts.dontCancel, look: 'secondary', testID: 'doNotCancelAutoPayButton' },
      ],
      closeAnswer: 'keep',
      closeLabel: cancelAutoPayTexts.close,
      closeTestID: 'autoPayDialogCloseButton',
    },
    { name: 'Delete Auto Pay Dialog' },
  );
  return answer === 'cancel';
}
