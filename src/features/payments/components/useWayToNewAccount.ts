import { useContext, useEffect } from 'react';
import { useController } from '@/core/scopes/useController';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { topPage } from '@/navigation/PageTree';
import { router } from '@/navigation/Router';
import { PageContext } from '@/navigation/useSystemBack';
import { type AccountForm, addAccountTo } from '../controllers/chosenAccount';
import { BankAccountRepository } from '../data/bankAccounts';

/**
 * Gives what opens the page that adds an account, which the form then takes. It opens by itself for whoever has none,
 * and without one the page that needs it has to go, too. Use it in an observer.
 */
export function useWayToNewAccount(form: AccountForm, openPage: () => Promise<unknown>) {
  const page = useContext(PageContext);
  const accounts = useController(BankAccountRepository);
  const isOnShow = () => topPage(router.tree) === page;
  const addAccount = useLatestCallback(async () => {
    if (!isOnShow()) return;
    await addAccountTo(form, openPage);
    if (accounts.value?.length === 0 && isOnShow()) router.pop();
  });
  const hasNone = accounts.value?.length === 0;
  useEffect(() => {
    if (hasNone) void addAccount();
  }, [hasNone, addAccount]);
  return addAccount;
}
