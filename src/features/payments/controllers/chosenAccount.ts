import { reaction } from 'mobx';
import type { FormState } from '@/components/fields/FormState';
import { controllerOf } from '@/core/scopes/useController';
import { type BankAccountModel, BankAccountRepository } from '../data/bankAccounts';

/** A form in which people choose the bank account that pays. */
export type AccountForm = FormState<{ bankAccountId?: string }>;

/** Undefined while there is none, and when the chosen one has been deleted: its neighbour must not pay instead. */
export const chosenAccount = (form: AccountForm): BankAccountModel | undefined =>
  controllerOf(BankAccountRepository).value?.find(({ id }) => id === form.values.bankAccountId);

/** Keeps an account chosen while the form is open: at first the newest, and one that is added at once. */
export const followAccounts = (form: AccountForm) =>
  reaction(
    () => controllerOf(BankAccountRepository).value,
    (accounts = [], before) => {
      const added = before && accounts.find(({ id }) => !before.some(known => known.id === id));
      form.change({ bankAccountId: added?.id ?? form.values.bankAccountId ?? accounts[0]?.id });
    },
    { fireImmediately: true },
  );
