import { session } from '@/core/session/Session';
import { startSandbox } from '../../../sandbox/startSandbox';
import { refuseWithoutNetwork } from './refuseWithoutNetwork';

const sandbox = startSandbox();

it('lets nobody’s change go on in the account of whoever signs in next', async () => {
  expect(await refuseWithoutNetwork()).toBe(false);

  await sandbox.answer({ path: '/robots.txt', delayMs: 100 });
  const send = jest.fn();
  void refuseWithoutNetwork().then(send);
  session.end();
  session.open();
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(send).not.toHaveBeenCalled();
});
