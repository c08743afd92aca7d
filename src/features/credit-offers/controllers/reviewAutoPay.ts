import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { startAutoPayFlow } from '@/features/payments/controllers/startAutoPayFlow';
import { AutoPayRepository } from '@/features/payments/data/autoPay';
import { router } from '@/navigation/Router';
import { autoPayReviewTexts as texts } from '../texts/transferStepTexts';

const actions = {
  review: 'Autopay Alert – Edit Autopay',
  close: 'Autopay Alert – Dismissing Autopay',
};

/**
 * Warns those whose autopay takes the whole statement balance, the transfer included. Where that cannot be found out it
 * says nothing: a transfer has just gone well.
 */
export async function reviewAutoPay() {
  if (!controllerOf(AccountSummaryCache).isAutoPayEnrolled) return;
  const { location } = router;
  const autoPay = await controllerOf(AutoPayRepository).load();
  const isWholeBalance = autoPay.fold(
    () => false,
    ({ paymentType }) => paymentType === 'statementBalance',
  );
  // Whoever has gone on meanwhile is left alone.
  if (!isWholeBalance || router.location !== location) return;
  const answer = await showAlertCard<keyof typeof actions>({
    type: 'bottomSheet',
    title: texts.title,
    message: texts.message,
    buttons: [{ answer: 'review', label: texts.goToAutoPay, testID: 'alertDialogPrimaryButton' }],
    closeAnswer: 'close',
    closeTestID: 'commonAlertClose',
    closesOutside: false,
  });
  if (answer) AdobeAnalyticsServices.adobeTrackAction('Balance Transfer Step 3', actions[answer], { loggedIn: true });
  if (answer === 'review') await startAutoPayFlow('Balance Transfer');
}
