import { type Either, left, right } from '../result/Either';
import { session } from '../session/Session';
import { ApiFailure } from './ApiFailure';
import { Fetched } from './Fetched';
import { outcomeOf } from './outcomeOf';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  session.end();
  jest.useRealTimers();
});

const lost = left<ApiFailure, string>(new ApiFailure());
const startLooking = async () => {
  let booked = 'none';
  const ask = jest.fn(async () => right<string, ApiFailure>(booked));
  const other = jest.fn(async (): Promise<Either<ApiFailure, string>> => right(''));
  const payments = new Fetched(ask);
  const isPaid = (value: string) => value === 'paid';
  expect(await outcomeOf(lost, payments, isPaid, [new Fetched(other)], 'payment')).toEqual(right('unknown'));
  return { payments, ask, other, book: () => (booked = 'paid') };
};

it('is asked for until it shows, with all that show it', async () => {
  const { payments, ask, other, book } = await startLooking();
  await jest.advanceTimersByTimeAsync(5000);
  expect([payments.isInDoubt, ask.mock.calls.length]).toEqual([true, 2]);

  book();
  // Somebody looks by themselves, and deletes what they find.
  await payments.load();
  payments.show('deleted');
  expect(payments.isInDoubt).toBe(false);
  expect(payments.unclear.isUnsettled('payment')).toBe(true);
  await jest.advanceTimersByTimeAsync(600_000);

  expect([payments.value, payments.isInDoubt, ask.mock.calls.length, other.mock.calls.length]).toEqual([
    'deleted',
    false,
    3,
    3,
  ]);
});

it('is over when it shows, while the others are asked until they answer', async () => {
  const { payments, other, book } = await startLooking();
  book();
  other.mockResolvedValueOnce(left(new ApiFailure())).mockResolvedValueOnce(left(new ApiFailure()));
  await jest.advanceTimersByTimeAsync(3000);
  expect([payments.isInDoubt, other.mock.calls.length]).toEqual([false, 2]);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(other).toHaveBeenCalledTimes(4);
});

it('is done when the bank refuses the next try, and has what was wanted', async () => {
  const { payments, book } = await startLooking();
  const isThere = (value: string) => value === 'paid' || undefined;
  const refusal = left<ApiFailure, string>(new ApiFailure('', undefined, 400));
  const tryAgain = () => outcomeOf(refusal, payments, isThere);
  expect(await tryAgain()).toEqual(refusal);
  book();
  expect(await tryAgain()).toEqual(right('done'));
});

it('is given up after some minutes, and at once when the session ends', async () => {
  const { payments, ask } = await startLooking();
  await jest.advanceTimersByTimeAsync(600_000);
  expect([payments.isInDoubt, ask.mock.calls.length]).toEqual([false, 7]);

  const next = await startLooking();
  session.end();
  await jest.advanceTimersByTimeAsync(600_000);
  expect([next.ask.mock.calls.length, jest.getTimerCount()]).toEqual([1, 0]);
});

it('settles nothing newer when the doubt of an earlier session ends', async () => {
  const { payments } = await startLooking();
  const { unclear } = payments;
  unclear.settle('payment');
  void unclear.stayInDoubt('payment', 60_000);
  expect([unclear.isUnsettled('payment'), unclear.isUnsettled('transfer')]).toEqual([true, false]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(unclear.isUnsettled('payment')).toBe(false);

  void unclear.stayInDoubt('payment', 60_000);
  await outcomeOf(lost, payments, () => false, [], 'payment');
  await jest.advanceTimersByTimeAsync(600_000);
  expect([payments.isInDoubt, unclear.isUnsettled('payment')]).toEqual([false, true]);
});
