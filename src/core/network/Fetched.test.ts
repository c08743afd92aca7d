import { type Either, left, right } from '../result/Either';
import { session } from '../session/Session';
import { ApiFailure } from './ApiFailure';
import { Fetched } from './Fetched';
import { outcomeOf } from './outcomeOf';

/** A bank that answers when the test says so, in any order. */
function slowBank() {
  const answers: ((value: string | ApiFailure) => void)[] = [];
  const ask = jest.fn(
    () =>
      new Promise<ReturnType<typeof right<string, ApiFailure>>>(resolve =>
        answers.push(value => resolve(value instanceof ApiFailure ? left(value) : right(value))),
      ),
  );
  return { ask, answers };
}

const settled = () => new Promise(resolve => setTimeout(resolve));

it('asks once for all who want to know, and keeps what it knows when a later try fails', async () => {
  const { ask, answers } = slowBank();
  const plan = new Fetched(ask);
  expect(plan.status).toBe('new');

  const all = Promise.all([plan.get(), plan.get()]);
  expect(plan.status).toBe('loading');
  answers[0](new ApiFailure('No signal'));
  await all;
  expect([plan.status, plan.failure?.message, ask.mock.calls.length]).toEqual(['failed', 'No signal', 1]);

  const again = plan.load();
  expect(plan.status).toBe('loading');
  answers[1]('first');
  await again;
  const refresh = plan.load();
  answers[2](new ApiFailure('No signal'));
  await refresh;
  expect([plan.status, plan.value, plan.failure?.message]).toEqual(['ready', 'first', 'No signal']);
});

it('does not ask again for a page that opens while the answer is on its way', async () => {
  const { ask, answers } = slowBank();
  const plan = new Fetched(ask);
  const all = Promise.all([plan.get(), plan.refresh()]);
  answers[0]('first');
  await all;
  expect(ask).toHaveBeenCalledTimes(1);

  void plan.refresh();
  expect(ask).toHaveBeenCalledTimes(2);
});

it('believes the later of two requests, whichever answer comes first', async () => {
  const { ask, answers } = slowBank();
  const plan = new Fetched(ask);
  void plan.load();
  void plan.load();

  answers[1]('later');
  await settled();
  answers[0]('earlier');
  await settled();

  expect(plan.value).toBe('later');
});

it.each<[string, (plan: Fetched<string>) => void, string | undefined]>([
  ['changed', plan => plan.show('paid'), 'paid'],
  ['dropped', plan => plan.drop(), undefined],
])('does not lose what was %s to an answer that was asked for before', async (_how, change, expected) => {
  const { ask, answers } = slowBank();
  const plan = new Fetched(ask);
  void plan.load();

  change(plan);
  answers[0]('before the payment');
  await settled();

  expect(plan.value).toBe(expected);
});

it.each<[string, number | undefined, boolean | undefined, string]>([
  ['refused by the bank', 422, true, 'refused'],
  ['unanswered, and there', undefined, true, 'done'],
  ['unanswered, and not there', undefined, false, 'unknown'],
  ['given up by the gateway, and not there', 504, false, 'unknown'],
  ['failed at the bank, and there', 500, true, 'done'],
  ['failed at the bank, and not there', 500, false, 'refused'],
  ['failed at the bank, and the look failed, too', 500, undefined, 'unknown'],
])('tells what has become of a request that was %s', async (_name, status, isThere, outcome) => {
  const load = jest.fn(async () => (isThere === undefined ? left(new ApiFailure()) : right(isThere)));
  const shown = new Fetched(load);
  const isShown = (value: boolean) => value;

  const failure = left<ApiFailure, string>(new ApiFailure('', undefined, status));
  expect((await outcomeOf(failure, shown, isShown)).fold(() => 'refused', String)).toBe(outcome);
  // What the app knew may be wrong by now.
  expect(load).toHaveBeenCalledTimes(1);
  expect(await outcomeOf(right('sent'), shown, isShown)).toEqual(right('done'));
  expect(shown.isInDoubt).toBe(outcome === 'unknown');
  session.end();
});

describe('a change of which nobody knows', () => {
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
    // Whoever sends another hears so first, once.
    expect([payments.tellFoundLate('payment'), payments.tellFoundLate('payment')]).toEqual([true, false]);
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
});
