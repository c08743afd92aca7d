import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { AutoPayRoutes } from '@/navigation/destinations/AutoPayRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { AutoPayRepository } from '../data/autoPay';
import { checkAutoPayEligibility } from './checkAutoPayEligibility';

/**
 * Every way to automatic payment: leads to what is set up, or to the first step, or says why not. By the name of their
 * page the bank's measurements know where people come from.
 */
export async function startAutoPayFlow(pageName: string) {
  if (!(await controllerOf(BottomBarController).ensurePaymentTermsAccepted())) return;
  const account = controllerOf(AccountSummaryCache);
  // Links can be faster than the figures, which alone tell whether it is set up.
  const summary = account.value ? undefined : await withLoader(account.get);
  if (summary && !summary.isRight()) {
    showErrorDialogWithHaptics(summary.value.message, alertTexts.loginPageAlertDialogTitle);
    return;
  }
  if (!(await checkAutoPayEligibility(pageName))) return;
  const { isAutoPayEnrolled } = account;
  const action = isAutoPayEnrolled ? 'Autopay Unenroll Started' : 'Autopay Started';
  AdobeAnalyticsServices.adobeTrackAction(pageName, action, { loggedIn: true });
  if (isAutoPayEnrolled) {
    // What people change there begins with what the bank has now.
    controllerOf(AutoPayRepository).drop();
    await AutoPayRoutes.pushManageAutomaticPayment();
  } else if (!refuseDuringCardUpgrade()) {
    await AutoPayRoutes.pushAutomaticPayment();
  }
}
