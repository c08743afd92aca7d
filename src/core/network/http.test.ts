import { startSandbox } from '../../../sandbox/startSandbox';
import { TimeoutError } from '../util/withTimeLimit';
import { ConnectionError, sendHttp } from './http';

const sandbox = startSandbox();
const url = 'http://localhost:4010/api/ac/v1/account';

afterEach(() => jest.useRealTimers());

it('hands over a redirect with its cookies instead of following it', async () => {
  await sandbox.answer({
    path: '/api/ac/v1/account',
    status: 302,
    headers: { location: '/next', 'set-cookie': 'PF=1' },
  });

  const response = await sendHttp({ url });

  expect(response).toMatchObject({ status: 302, headers: { location: '/next', 'set-cookie': 'PF=1' } });
});

it('tells a broken connection from an answer that takes too long', async () => {
  await sandbox.answer({ path: '/api/ac/v1/account', status: 0, times: 1 });
  await expect(sendHttp({ url })).rejects.toThrow(ConnectionError);

  await sandbox.answer({ path: '/api/ac/v1/account', delayMs: 200 });
  await expect(sendHttp({ url, timeoutMs: 20 })).rejects.toThrow(TimeoutError);
});

it('stops waiting after 30 s, and the late answer changes nothing', async () => {
  jest.useFakeTimers();
  const answerLate = jest.fn(async () => new Response('{}'));
  globalThis.fetch = () => new Promise(resolve => setTimeout(() => resolve(answerLate()), 45_000));
  const outcome = jest.fn();
  sendHttp({ method: 'POST', url }).then(outcome, outcome);

  await jest.advanceTimersByTimeAsync(29_999);
  expect(outcome).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(outcome).toHaveBeenCalledWith(expect.any(TimeoutError));
  await jest.advanceTimersByTimeAsync(20_000);
  expect(answerLate).toHaveBeenCalled();
  expect(outcome).toHaveBeenCalledTimes(1);
});

it('lets a request that changes data go on after its time is over, and cuts off one that reads', async () => {
  const signals: (AbortSignal | null | undefined)[] = [];
  globalThis.fetch = (_url, init) => {
    signals.push(init?.signal);
    return new Promise(() => undefined);
  };

  await expect(sendHttp({ method: 'POST', url, timeoutMs: 1 })).rejects.toThrow(TimeoutError);
  await expect(sendHttp({ url, timeoutMs: 1 })).rejects.toThrow(TimeoutError);

  expect(signals.map(signal => signal?.aborted)).toEqual([undefined, true]);
});
