import { left, right } from '../result/Either';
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
