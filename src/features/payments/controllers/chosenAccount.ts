import { reaction } from 'mobx';
import type { FormState } from '@/components/fields/FormState';
import { controllerOf } from '@/core/scopes/useController';
import { type BankAccountModel, BankAccountRepository } from '../data/bankAccounts';

/** A form in which people choose a bank account. */
export type AccountForm = FormState<{ bankAccountId?: string }>;

/** What can be chosen from; undefined while it is not known. */
type AccountList = () => readonly BankAccountModel[] | undefined;

const payingAccounts: AccountList = () => controllerOf(BankAccountRepository).value;

/** Undefined while there is none, and when the chosen one has been deleted: its neighbour must not pay instead. */
export const chosenAccount = (form: AccountForm, accounts = payingAccounts): BankAccountModel | undefined =>
  accounts()?.find(({ id }) => id === form.values.bankAccountId);

/** Keeps an account chosen while the form is open: at first the newest, and one that is added at once. */
export function followAccounts(form: AccountForm, accounts = payingAccounts) {
  let before: readonly BankAccountModel[] | undefined;
  return reaction(
    accounts,
    known => {
      // After some changes the list has to come anew, and what is new in it is still to be seen.
      if (!known) return;
      const earlier = before;
      before = known;
      const added = earlier && known.find(({ id }) => !earlier.some(account => account.id === id));
      form.change({ bankAccountId: added?.id ?? form.values.bankAccountId ?? known[0]?.id });
    },
    { fireImmediately: true },
  );
}
