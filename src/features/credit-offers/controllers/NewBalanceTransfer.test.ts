import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { BalanceTransferHistoryRepository } from '../data/balanceTransferHistory';
import { BalanceTransferController } from './BalanceTransferController';
import { NewBalanceTransfer } from './NewBalanceTransfer';

const sandbox = startSandbox();
const path = '/api/ac/v1/balance-transfer';
const refuse = jest.spyOn(dialogs, 'showAppErrorDialog').mockReturnValue();
const cardNumber = '5500000000000004';

beforeEach(() => sandbox.signIn());

async function startTransfer() {
  const { offers } = controllerOf(BalanceTransferController);
  const [offer] = (await offers.load()).getOrElse(() => []);
  return new NewBalanceTransfer(offer);
}

/** As far as the review, with the consent. */
async function reviewTransfer(amount = '$250.00') {
  const transfer = await startTransfer();
  transfer.form.change({ amount, cardNumber, isAgreed: true });
  const checked = await transfer.check();
  if (!checked) throw new Error('The bank has refused it');
  transfer.review(checked, checked.payees[1]);
  return transfer;
}

const bodies = async (way: string) => (await sandbox.received(`${path}/${way}`)).map(({ body }) => body);

it.each([
  ['', cardNumber, { amount: 'Please enter a valid amount' }],
  ['$99.99', cardNumber, { amount: 'Transfer amount must be greater than $100.00.' }],
  ['-$500.00', cardNumber, { amount: 'Transfer amount must be greater than $100.00.' }],
  ['$3,607.34', cardNumber, { amount: 'Please enter a valid amount' }],
  ['', '', { amount: expect.any(String), cardNumber: 'Please enter a valid credit card number.' }],
  ['$100.00', '55000000000000', { cardNumber: 'Please enter a valid credit card number.' }],
])('sends nothing while %j from the card %j is wrong', async (amount, number, errors) => {
  const transfer = await startTransfer();
  transfer.form.change({ amount, cardNumber: number });

  expect(await transfer.check()).toBeUndefined();
  expect(transfer.form.errors).toEqual(errors);
  expect(await bodies('validate')).toEqual([]);
});

it('sends once what the review says, and offers what is left', async () => {
  const transfer = await reviewTransfer();
  // What is typed now is not what was reviewed.
  transfer.form.change({ amount: '$900.00', cardNumber: '' });

  const outcomes = await Promise.all([transfer.submit(), transfer.submit()]);
  await transfer.submit();

  expect(outcomes).toEqual(['submitted', undefined]);
  expect(transfer.reviewed).toMatchObject({ amount: 25000, transferFee: 1000, totalAmount: 26000 });
  expect(await bodies('submit')).toEqual([
    expect.objectContaining({ amount: '250.00', accountNo: cardNumber, payeeInfo: transfer.reviewed?.payee }),
  ]);
  expect(controllerOf(BalanceTransferController).firstOffer?.availableCredit).toBe(349163);
});

it.each([
  { answer: { status: 200, body: 'Thank you' }, outcome: 'submitted', step: 'submitted' },
  { answer: { status: 200, body: '<h1>Maintenance</h1>' }, outcome: 'unknown', step: 'review' },
  { answer: { status: 0 }, outcome: 'unknown', step: 'review' },
  { answer: { status: 503 }, outcome: 'unknown', step: 'review' },
])('never sends it again after $answer', async ({ answer, outcome, step }) => {
  const transfer = await reviewTransfer();
  await sandbox.answer({ path: `${path}/submit`, times: 1, ...answer });

  expect(await transfer.submit()).toBe(outcome);
  expect(await transfer.submit()).toBeUndefined();

  expect(transfer.step).toBe(step);
  expect(await bodies('submit')).toHaveLength(1);
  // The limits are not known any more.
  expect(controllerOf(BalanceTransferController).firstOffer).toBeUndefined();
});

it.each([
  { before: 0, outcome: 'submitted' },
  { before: 1, outcome: 'unknown' },
  // The history could not be loaded.
  { before: undefined, outcome: 'unknown' },
])('finds a transfer without an answer in the history, unless $before were there before', async expected => {
  const sent = { amount: 250, accountNoEndingIn: '0004', transferFee: 10, totalAmount: 260, promoMonths: 15 };
  const entry = { ...sent, bankName: 'Northfield Bank', requestedDate: '2027-03-01', status: 'Requested' };
  const answerHistory = (count?: number) =>
    sandbox.answer({
      path: `${path}/history`,
      ...(count === undefined ? { status: 500 } : { body: { history: Array(count).fill(entry) } }),
      times: 1,
    });
  await answerHistory(expected.before);
  const transfer = await reviewTransfer();
  await controllerOf(BalanceTransferHistoryRepository).refresh();
  await answerHistory(1);
  await sandbox.answer({ path: `${path}/submit`, status: 500, times: 1 });

  expect(await transfer.submit()).toBe(expected.outcome);
});

it('keeps everything for another try when the bank refuses', async () => {
  const transfer = await reviewTransfer();
  await sandbox.answer({ path: `${path}/submit`, status: 400, times: 1 });

  expect(await transfer.submit()).toBeUndefined();
  expect(refuse).toHaveBeenCalledTimes(1);
  expect(transfer.form.values.isAgreed).toBe(true);
  expect(await transfer.submit()).toBe('submitted');
});

it.each([
  { figures: { amount: 250, totalAmount: 262.5 }, feeInCents: 1250 },
  { figures: { amount: 250 }, feeInCents: undefined },
  { figures: { totalAmount: 260 }, feeInCents: undefined },
  // Nobody could be chosen to whom it goes.
  { figures: { amount: 250, totalAmount: 260, payeesInfo: null }, feeInCents: undefined },
])('reads the fee $feeInCents from $figures', async ({ figures, feeInCents }) => {
  const transfer = await startTransfer();
  transfer.form.change({ amount: '$250.00', cardNumber });
  const body = { meta: {}, accountNoEndingIn: '0004', payeesInfo: [], ...figures };
  await sandbox.answer({ path: `${path}/validate`, body });

  expect((await transfer.check())?.transferFee).toBe(feeInCents);
});

it.each([
  [
    'an offer that lacks a figure',
    'no answer',
    { offers: [{ promoId: 12345, promoApr: 0, promoMonths: 15, regularApr: null }] },
  ],
  ['an excuse', 'no answer', { message: 'Please try again later.' }],
  ['an empty object', 'a lack of offers', {}],
])('takes %s for %s', async (_what, meaning, body) => {
  await sandbox.answer({ path: `${path}/offers`, body });

  const { offers } = controllerOf(BalanceTransferController);
  await offers.load();
  expect(offers.value).toEqual(meaning === 'no answer' ? undefined : []);
});
