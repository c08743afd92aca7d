import { inEveryTimeZone } from '@/core/util/dates/inEveryTimeZone';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { StatementsRepository } from './statements';
import { sortForDisplay, Transaction, TransactionsRepository } from './transactions';

const sandbox = startSandbox();

inEveryTimeZone(() => {
  it.each([
    ['2024-05-01', '2024-05-01'],
    ['2024-05-01T00:00:00', '2024-05-01'],
    ['2024-05-01T00:00:00.000Z', '2024-05-01'],
    ['2024-05-01T00:00:00-05:00', '2024-05-01'],
    ['2024-05-01T23:30:00', '2024-05-01'],
    ['2024-05-01T03:30:00Z', '2024-04-30'],
    ['2024-05-01T23:30:00-07:00', '2024-05-02'],
    ['some day', null],
  ])('keeps a day as the bank writes it, and takes New York’s for a moment: %s', (tranDate, day) => {
    expect(Transaction.decode({ tranDate }).tranDate).toBe(day);
  });
});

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

it('counts a payment in process as money that comes in, and manages without lists and summary', async () => {
  await sandbox.signIn();
  const posted = { description: 'Purchase', amount: 25 };
  const body = { posted: [posted], processingPayments: [{ tranCategory: 'Processing', amount: 25 }], summary: null };
  await sandbox.answer({ path: '/api/ac/v1/account/transactions', body });

  const answer = await new TransactionsRepository().get();

  expect(answer.isRight() && answer.value).toMatchObject({
    transactions: [
      { amount: -2500, isPending: true },
      { amount: 2500, isPending: false },
    ],
    billingCycles: [],
  });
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
