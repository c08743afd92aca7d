import { startSandbox } from '../../../sandbox/startSandbox';
import { ConnectionError } from '../network/http';
import { TimeoutError } from '../util/withTimeLimit';
import { CrashLog } from './CrashLog';

const sandbox = startSandbox();
const lines = async () => (await sandbox.received('/__sandbox/native/crash.log')).map(({ body }) => body);
const reports = async () =>
  (await sandbox.received('/__sandbox/native/crash.recordError')).map(({ body }) => (body as [object])[0]);

it('reports faults, and only notes a slow or missing connection', async () => {
  await CrashLog.recordApiException(new TimeoutError(), 'getAccountsData');
  await CrashLog.recordApiException(new ConnectionError(), 'getAccountsData');
  await CrashLog.recordApiException(new SyntaxError('Not JSON'), 'getAccountsData');
  await CrashLog.recordError('Login Page');

  expect(await lines()).toEqual([['TimeoutException:getAccountsData'], ['SocketException:getAccountsData']]);
  expect(await reports()).toMatchObject([
    { reason: 'getAccountsData', exception: 'SyntaxError: Not JSON', fatal: false },
    { reason: 'Login Page', exception: 'no exception added in debug/profile' },
  ]);
});

it('a crash reporter that fails disturbs nobody', async () => {
  await sandbox.answer({ path: '/__sandbox/native/crash.log', status: 0 });
  await expect(CrashLog.log('anything')).resolves.toBeUndefined();
});
