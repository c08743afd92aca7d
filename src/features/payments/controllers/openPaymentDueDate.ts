import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import { getEligibleCycles } from '../data/paymentDueDay';

/** Leads to the page with the days on which payments can be due; true when the cardholder has chosen another one. */
export async function openPaymentDueDate(): Promise<boolean> {
  if (refuseDuringCardUpgrade()) return false;
  const cycles = await withLoader(getEligibleCycles);
  if (cycles.isRight()) return (await PaymentInfoRoutes.pushPaymentDueDate({ cycles: cycles.value })) ?? false;
  showErrorDialogWithHaptics(cycles.value.message, alertTexts.loginPageAlertDialogTitle);
  return false;
}
