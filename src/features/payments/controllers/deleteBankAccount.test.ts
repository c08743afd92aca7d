import { waitFor } from '@testing-library/react-native';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import * as question from '../components/confirmDeletion';
import { BankAccountRepository } from '../data/bankAccounts';
import { deleteBankAccount } from './deleteBankAccount';

const sandbox = startSandbox();

it('asks what has become of autopay, also when nobody knows whether its account is deleted', async () => {
  await sandbox.signIn('jane_roe');
  await controllerOf(AccountSummaryCache).get();
  const accounts = (await controllerOf(BankAccountRepository).get()).getOrElse(() => []);
  const paying = accounts.filter(({ id }) => id === '7002');
  jest.spyOn(question, 'confirmDeletion').mockImplementation(async () => {
    await sandbox.answer(
      { path: '/api/ac/v1/bank-accounts/7002', status: 0 },
      { path: '/api/ac/v1/payments/recurring', body: { status: '' } },
    );
    return true;
  });

  await deleteBankAccount(paying[0]);

  await waitFor(() => expect(controllerOf(AccountSummaryCache).isAutoPayEnrolled).toBe(false));
});
