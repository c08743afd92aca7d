import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { controllerOf } from '@/core/scopes/useController';
import { type AutoPayDetails, payingAccount } from '@/features/payments/data/autoPay';
import { BankAccountRepository } from '@/features/payments/data/bankAccounts';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { showEditAutoPaySheet } from '../components/showEditAutoPaySheet';

/** Lets people change what is set up, and leads to the page where they agree to that. */
export async function editAutoPay(details: AutoPayDetails) {
  if (refuseDuringCardUpgrade()) return;
  AdobeAnalyticsServices.adobeTrackAction('Manage Autopay Page', 'Edit Autopay Started', { loggedIn: true });
  const accounts = await withLoader(controllerOf(BankAccountRepository).get);
  if (!accounts.isRight()) {
    showErrorDialogWithHaptics(accounts.value.message, alertTexts.loginPageAlertDialogTitle);
    return;
  }
  const { paymentType, paymentAmount } = details;
  // Of an autopay that the app does not know nobody can say what its amount means: people enter one.
  const amount = paymentType === 'unknown' ? 0 : (paymentAmount ?? 0);
  const choice = await showEditAutoPaySheet({
    type: paymentType === 'unknown' ? 'otherAmount' : paymentType,
    otherAmount: amount,
    bankAccountId: payingAccount(details)?.id ?? '',
  });
  if (choice) await PaymentRoutes.replaceWithAutoPaySource({ choice, isUpdate: true });
}
