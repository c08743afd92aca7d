import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { controllerOf } from '@/core/scopes/useController';
import { startPayment } from '@/features/payments/controllers/startPayment';
import { continueTexts, promoPlanTexts as texts } from '../texts/promoPlanTexts';

/** Reminds of a plan that ends soon, and leads to the payment. */
export async function showPromoPlanExpiringSoonDialog() {
  const answer = await showAlertCard<'continue' | 'close'>({
    type: 'bottomSheet',
    title: texts.expiresSoonTitle,
    message: texts.expiresSoonMessage,
    messageTestID: 'promoPlansExpirationDialoghtml',
    closeLabel: texts.expiresSoonClose,
    closeAnswer: 'close',
    closesOutside: false,
    linkAnswer: () => {
      controllerOf(AlertBannerManager).removeFirstDismissible();
      return 'close';
    },
    buttons: [
      {
        answer: 'continue',
        label: continueTexts.continueCta,
        spoken: texts.expiresSoonContinue,
        testID: 'promo_plans_continue_dialog',
      },
    ],
  });
  if (answer !== 'continue') return;
  const action = 'Promotional Plans Expiring Soon Prompt Continue Link';
  AdobeAnalyticsServices.adobeTrackAction('Promotional Plans', action, { loggedIn: true });
  await startPayment();
}
