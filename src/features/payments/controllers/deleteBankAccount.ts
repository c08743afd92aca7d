import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { fillHtml } from '@/content/placeholders/fillValues';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { confirmDeletion } from '../components/confirmDeletion';
import { AutoPayRepository, payingAccount } from '../data/autoPay';
import { type BankAccountModel, BankAccountRepository } from '../data/bankAccounts';
import { deleteAccountTexts as texts } from '../texts/paymentInfoTexts';
import { refreshAccount } from './afterPayment';

/** Asks first. The account goes when the bank has deleted it. */
export async function deleteBankAccount(account: BankAccountModel) {
  const question = fillHtml(texts.paymentInfoDeleteAccountDialogDescription, {
    username: account.name,
    accountEnding: account.endingIn,
  });
  const warning = (await paysEachMonth(account)) ? `<br><br>${texts.paysEachMonth}` : '';
  if (!(await confirmDeletion(texts.paymentInfoDeleteAccountDialogTitle, question + warning))) return;
  // The account may have paid each month.
  const autoPay = controllerOf(AutoPayRepository);
  const deleted = await withLoader(() => controllerOf(BankAccountRepository).deleteBankAccount(account, [autoPay]));
  if (!deleted.isRight()) {
    showAppErrorDialog(deleted.value.message);
    return;
  }
  void autoPay.load();
  refreshAccount();
  controllerOf(AlertBannerManager).addAlert({
    alertTitle: texts.paymentInfoDeleteAccountSuccessAlertTitle,
    content: texts.paymentInfoDeleteAccountSuccessAlertMsg,
  });
}

async function paysEachMonth({ id }: BankAccountModel): Promise<boolean> {
  if (!controllerOf(AccountSummaryCache).isAutoPayEnrolled) return false;
  const autoPay = await withLoader(controllerOf(AutoPayRepository).get);
  return autoPay.fold(
    () => false,
    details => payingAccount(details)?.id === id,
  );
}
