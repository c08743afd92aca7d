import { waitFor } from '@testing-library/react-native';
import { controllerOf } from '@/core/scopes/useController';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { loadUnreadMessageCount } from './unreadMessageCount';

const sandbox = startSandbox();
const path = '/api/ac/v1/ui-badge/shared-data';

it('shows how many messages wait, and keeps that while the bank cannot tell', async () => {
  await sandbox.signIn('ana_diaz');
  await loadUnreadMessageCount();
  expect(controllerOf(BottomBarController).unreadMessageCount).toBe(1);

  await sandbox.answer({ path, status: 500, times: 1 }, { path, body: {}, times: 1 });
  await loadUnreadMessageCount();
  await loadUnreadMessageCount();
  expect(controllerOf(BottomBarController).unreadMessageCount).toBe(1);
});

it('does not count a message again when an answer from before it was read comes late', async () => {
  await sandbox.signIn('ana_diaz');
  await sandbox.answer({ path, body: { unreadMessageCount: 1 }, delayMs: 100, times: 1 });
  const early = loadUnreadMessageCount();
  await waitFor(async () => expect(await sandbox.received(path)).toHaveLength(1));
  await sandbox.answer({ path, body: { unreadMessageCount: 0 } });
  await loadUnreadMessageCount();
  await early;
  expect(controllerOf(BottomBarController).unreadMessageCount).toBe(0);
});
