import { waitFor } from '@testing-library/react-native';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { controllerOf } from '@/core/scopes/useController';
import { topPage } from '@/navigation/PageTree';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { PaymentAmountOptionsController } from './PaymentAmountOptionsController';

const sandbox = startSandbox();
const source = '/payment/payment-source';

const showBalances = (minimumDueAmount: unknown, lastStatementBalance: unknown, outstandingBalance: unknown) =>
  controllerOf(AccountSummaryCache).show(
    AccountSummaryModel.decode({ payment: { minimumDueAmount, lastStatementBalance, outstandingBalance } }),
  );

const flowOnShow = () => topPage(router.tree)?.extra;

beforeAll(() => startWithEmptyPages('/', '/payment', source, '/payment/special-payment-calculate'));
beforeEach(async () => {
  await sandbox.signIn('jane_roe');
  await controllerOf(SharedDataRepository).get();
  await router.go('/payment');
});

it.each([
  { balances: [35, 986.12, 1248.37], open: ['minimum', 'statementBalance', 'currentBalance'], tooHigh: [] },
  { balances: [35, 986.12, 20], open: ['currentBalance'], tooHigh: ['minimum', 'statementBalance'] },
  { balances: [0, -5, 0], open: [], tooHigh: [] },
  { balances: [35, null, null], open: ['minimum'], tooHigh: [] },
])('offers of the balances $balances what can be paid: $open', ({ balances, open, tooHigh }) => {
  showBalances(balances[0], balances[1], balances[2]);
  const options = new PaymentAmountOptionsController().options.slice(0, 3);

  expect(options.filter(({ isDisabled }) => !isDisabled).map(({ type }) => type)).toEqual(open);
  expect(options.filter(({ isTooHigh }) => isTooHigh).map(({ type }) => type)).toEqual(tooHigh);
  expect(options.map(({ amount }) => amount && amount / 100)).toEqual(balances);
});

it('asks nobody for a minimum payment below zero', () => {
  showBalances(-5, -5, -5);
  expect(new PaymentAmountOptionsController().options[0]).toMatchObject({ amount: 0, isDisabled: true });
});

it('goes on with the balance as it stands then, unless a refresh has taken it away', async () => {
  showBalances(35, 986.12, 1248.37);
  const amounts = new PaymentAmountOptionsController();
  amounts.choose('minimum');

  showBalances(0, 986.12, 1248.37);
  await amounts.continue();
  expect(amounts.form.errors.type).toBe('Oops. You have to choose an amount first.');

  showBalances(40, 986.12, 1248.37);
  void amounts.continue();
  await waitFor(() => expect(flowOnShow()).toEqual({ flow: { type: 'minimum', amount: 4000 } }));
});

it.each([
  ['', 'You must enter at least $1.00.'],
  ['$0.99', 'You must enter at least $1.00.'],
  ['$1,248.38', 'Amount cannot exceed current balance.'],
])('refuses an amount of "%s": %s', async (otherAmount, error) => {
  showBalances(35, 986.12, 1248.37);
  const amounts = new PaymentAmountOptionsController();
  amounts.form.change({ type: 'other', otherAmount });

  await amounts.continue();
  expect([amounts.form.errors.otherAmount, router.location]).toEqual([error, '/payment']);

  amounts.form.change({ otherAmount: '$1,248.37' });
  void amounts.continue();
  await waitFor(() => expect(flowOnShow()).toEqual({ flow: { type: 'other', amount: 124837 } }));
});

it('calculates no second payment that saves interest', async () => {
  const amounts = new PaymentAmountOptionsController();
  amounts.choose('saveOnInterest');
  await sandbox.answer({ path: '/api/ac/v1/payments/scheduled', body: [{ specialPaymentType: 'G' }] });

  await amounts.continue();

  expect(OverlayRegistry.entries.at(-1)?.name).toBe('Error Dialog');
  expect(router.location).toBe('/payment');
});
