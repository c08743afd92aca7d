import { startSandbox } from '../../../sandbox/startSandbox';
import { ConnectivityChecker } from './ConnectivityChecker';

const sandbox = startSandbox();

it('takes any answer for a connection, and none for no signal', async () => {
  await sandbox.answer({ path: '/robots.txt', status: 503, times: 1 });
  expect(await ConnectivityChecker.isConnected()).toBe(true);

  await sandbox.answer({ path: '/robots.txt', status: 0 });
  expect(await ConnectivityChecker.isConnected()).toBe(false);
});
