import { startSandbox } from '../../../../sandbox/startSandbox';
import { StatementsRepository } from './statements';
import { sortForDisplay, Transaction, TransactionsRepository } from './transactions';

const sandbox = startSandbox();

it('shows pending ones first, then the newest, and payments in process after the others of their day', () => {
  const entries = [
    { description: 'undated' },
    { description: 'old', tranDate: '2024-05-01' },
    { description: 'processing', tranDate: '2024-05-02', tranCategory: 'Processing' },
    { description: 'new', tranDate: '2024-05-02' },
    { description: 'pending', tranDate: '2023-05-02', isPending: true },
  ].map(Transaction.decode);

  expect(sortForDisplay(entries).map(({ description }) => description)).toEqual([
    'pending',
    'new',
    'processing',
    'old',
    'undated',
  ]);
});

it('counts a payment in process as money that comes in, and the open billing cycle where the bank does not', async () => {
  await sandbox.signIn();
  const body = {
    pending: [{ amount: 20 }],
    posted: [
      { amount: 25, statementDate: '9999-01-01' },
      { amount: 4, statementDate: '2027-01-20' },
    ],
    processingPayments: [{ tranCategory: 'Processing', amount: 30 }],
    summary: { billingCycleSummaries: [{ statementDate: '2027-01-20' }, { startDate: '2026-12-21' }] },
  };
  await sandbox.answer({ path: '/api/ac/v1/account/transactions', body });

  const answer = await new TransactionsRepository().get();

  const open = { totalNoOfPending: 1, totalPendingAmount: 2000, totalNoOfPosted: 1, totalPostedAmount: 2500 };
  expect(answer.isRight() && answer.value).toMatchObject({
    transactions: [{ amount: 2000 }, { amount: -3000, isPending: true }, { amount: 2500, isPending: false }, {}],
    billingCycles: [{ statementDate: '9999-01-01', ...open }, { statementDate: '2027-01-20' }],
  });
});

it('knows that nothing has happened on a new account', async () => {
  await sandbox.signIn('omar_lee');
  const answer = await new TransactionsRepository().get();
  expect(answer.value).toMatchObject({ transactions: [], billingCycles: [{ statementDate: '9999-01-01' }] });
});

it.each([
  ['transactions', TransactionsRepository],
  ['statements', StatementsRepository],
])('keeps the %s when the bank excuses itself', async (name, Repository) => {
  await sandbox.signIn();
  const list = new Repository();
  await list.load();
  const known = list.value;
  await sandbox.answer({ path: `/api/ac/v1/account/${name}`, body: { message: 'Please try again later.' } });

  expect((await list.load()).isRight()).toBe(false);
  expect(known).toBeDefined();
  expect(list.value).toBe(known);
});
