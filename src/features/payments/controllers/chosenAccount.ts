import { reaction } from 'mobx';
import type { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { controllerOf } from '@/core/scopes/useController';
import { type BankAccountModel, BankAccountRepository, newestFirst } from '../data/bankAccounts';

/** A form in which people choose a bank account. */
export type AccountForm = FormState<{ bankAccountId?: string }>;

/** What can be chosen from; undefined while it is not known. */
type AccountList = () => Accounts | undefined;
type Accounts = readonly BankAccountModel[];

const payingAccounts: AccountList = () => controllerOf(BankAccountRepository).value;

/** Undefined while there is none, and when the chosen one has been deleted: its neighbour must not pay instead. */
export const chosenAccount = (form: AccountForm, accounts = payingAccounts): BankAccountModel | undefined =>
  accounts()?.find(({ id }) => id === form.values.bankAccountId);

/** Chooses the newest account for those who have chosen none. Whatever else the bank lists later, the choice is theirs. */
export function followAccounts(form: AccountForm, accounts = payingAccounts) {
  return reaction(
    accounts,
    known => {
      if (known && form.values.bankAccountId === undefined) form.change({ bankAccountId: known[0]?.id });
    },
    { fireImmediately: true },
  );
}

/** Lets people add an account for the form: it is chosen when its page closes with true, which means that the bank has it. */
export async function addAccountTo(form: AccountForm, openPage: () => Promise<unknown>) {
  const before = payingAccounts();
  if ((await openPage()) !== true) return;
  await withLoader(controllerOf(BankAccountRepository).get);
  chooseNewAccount(form, before, payingAccounts());
}

/** Of several the last: the bank may have listed one late that was unclear. */
export function chooseNewAccount(form: AccountForm, before: Accounts = [], now: Accounts = []) {
  const added = newestFirst(now).find(({ id }) => before.every(account => account.id !== id));
  if (added) form.change({ bankAccountId: added.id });
}
