import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { AutoPayRepository } from '../data/autoPay';
import { amountText } from '../texts/paymentDetailsTexts';
import { PaymentActivityController } from './PaymentActivityController';

const sandbox = startSandbox();

/** What the activity of somebody lists as planned. */
async function openActivity(userName: string) {
  session.end();
  await sandbox.signIn(userName);
  await controllerOf(AccountSummaryCache).get();
  const activity = controllerOf(PaymentActivityController);
  await activity.load();
  return activity;
}

const amountsOf = ({ payments }: PaymentActivityController) =>
  payments.map(payment => ('tranDate' in payment ? amountText(payment) : ''));

it.each([
  ['FIX', '$100.00'],
  ['MIN', 'Minimum Payment'],
  ['BAL', 'Statement Balance'],
])('lists the next automatic payment (%s) among the others, the latest first', async (paymentType, amount) => {
  await sandbox.answer({
    path: '/api/ac/v1/payments/recurring',
    body: { status: 'ENROLLED', nextDueDate: '2099-01-01', paymentAmount: 100, paymentType },
  });
  expect(amountsOf(await openActivity('jane_roe'))).toEqual([amount, '$50.00']);
});

it('shows no part of the list before the rest has come or failed', async () => {
  await sandbox.answer({ path: '/api/ac/v1/payments/recurring', status: 500, times: 1 });
  const activity = await openActivity('jane_roe');
  expect(activity.awaited?.status).toBe('failed');
  expect(amountsOf(activity)).toEqual(['$50.00']);

  const retry = controllerOf(AutoPayRepository).load();
  expect(amountsOf(activity)).toEqual([]);
  await retry;
  expect(amountsOf(activity)).toEqual(['$100.00', '$50.00']);
});
