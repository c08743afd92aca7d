import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { fillHtml } from '@/content/placeholders/fillValues';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { confirmDeletion } from '../components/confirmDeletion';
import { type BankAccountModel, BankAccountRepository } from '../data/bankAccounts';
import { deleteAccountTexts as texts } from '../texts/paymentInfoTexts';

/** Asks first. The account goes when the bank has deleted it. */
export async function deleteBankAccount(account: BankAccountModel) {
  const question = fillHtml(texts.paymentInfoDeleteAccountDialogDescription, {
    username: account.name,
    accountEnding: account.endingIn,
  });
  if (!(await confirmDeletion(texts.paymentInfoDeleteAccountDialogTitle, question))) return;
  const deleted = await withLoader(() => controllerOf(BankAccountRepository).deleteBankAccount(account));
  if (!deleted.isRight()) {
    showAppErrorDialog(deleted.value.message);
    return;
  }
  // It may have paid each month.
  void controllerOf(AccountSummaryCache).load();
  controllerOf(AlertBannerManager).addAlert({
    alertTitle: texts.paymentInfoDeleteAccountSuccessAlertTitle,
    content: texts.paymentInfoDeleteAccountSuccessAlertMsg,
  });
}
