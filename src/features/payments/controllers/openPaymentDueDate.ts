import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { brandCommonTexts as texts } from '@/content/tables/brandCommonTexts';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import { getEligibleCycles } from '../data/paymentDueDay';

/** Leads to the page with the days on which payments can be due; true when the cardholder has chosen another one. */
export async function openPaymentDueDate(): Promise<boolean> {
  if (controllerOf(SharedDataRepository).value?.accountSettings.isProductTradeInProgress) {
    showErrorDialogWithHaptics(texts.cardUpgradeInProgressMessage, texts.cardUpgradeInProgressTitle);
    return false;
  }
  const cycles = await withLoader(getEligibleCycles);
  if (cycles.isRight()) return (await PaymentInfoRoutes.pushPaymentDueDate({ cycles: cycles.value })) ?? false;
  showErrorDialogWithHaptics(cycles.value.message, alertTexts.loginPageAlertDialogTitle);
  return false;
}
