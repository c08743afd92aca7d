import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { confirmDeletion } from '../components/confirmDeletion';
import { type ScheduledPayment, SchedulePaymentRepository } from '../data/scheduledPayments';
import { paymentActivityTexts as texts } from '../texts/paymentActivityTexts';

const track = (action: string) =>
  AdobeAnalyticsServices.adobeTrackAction('Payment Activity', action, { loggedIn: true });

/** Leads to the page for account and day, where all is chosen as it was. */
export function editPayment(edited: ScheduledPayment) {
  track('Edit Payment Start');
  void PaymentRoutes.pushPaymentSource({ flow: { type: 'other', amount: edited.amount ?? 0, edited } });
}

/** Asks first; true when the payment is gone. A failure is told. */
export async function deletePayment({ tranId }: ScheduledPayment): Promise<boolean> {
  track('Payment Deletion Started');
  if (!(await confirmDeletion(texts.paymentDeleteHeaderText, texts.paymentDeleteHeaderDispText))) return false;
  const deleted = await withLoader(() =>
    PerformanceMonitor.timeAction('Delete Payment', () =>
      controllerOf(SchedulePaymentRepository).deleteScheduledPayment(tranId),
    ),
  );
  if (!deleted.isRight()) {
    showErrorDialogWithHaptics(deleted.value.message);
    return false;
  }
  track('Payment Deletion Complete');
  void controllerOf(AccountSummaryCache).load();
  controllerOf(AlertBannerManager).addAlert({
    page: 'billpayPaymentActivityPage',
    alertId: 'payment-delete-success-alert',
    alertTitle: texts.paymentDeleteSuccessText,
    content: texts.paymentDeleteSuccessDispText,
  });
  return true;
}
