import { session } from './Session';
import { waitBriefly } from './unlessLoggedOut';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const late = () => new Promise(() => undefined);

it.each([
  ['an answer', async () => 'here', 0],
  ['a failure', () => Promise.reject(new Error('no signal')), 0],
  ['no answer for 3 s', late, 3000],
])('ends with %s', async (_what, work, afterMs) => {
  const ended = jest.fn();
  void waitBriefly(work()).then(ended);
  await jest.advanceTimersByTimeAsync(afterMs);
  expect(ended).toHaveBeenCalled();
});

it('leads on to nothing after a log-out, whoever has signed in by then', async () => {
  const ended = jest.fn();
  void waitBriefly(late()).then(ended);
  session.end();
  session.open();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ended).not.toHaveBeenCalled();
});
