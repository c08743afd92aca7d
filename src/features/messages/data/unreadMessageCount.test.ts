import { controllerOf } from '@/core/scopes/useController';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { loadUnreadMessageCount } from './unreadMessageCount';

const sandbox = startSandbox();

it('shows how many messages wait, and keeps that while the bank cannot tell', async () => {
  await sandbox.signIn('ana_diaz');
  await loadUnreadMessageCount();
  expect(controllerOf(BottomBarController).unreadMessageCount).toBe(120);

  await sandbox.answer(
    { path: '/api/ac/v1/ui-badge/shared-data', status: 500, times: 1 },
    { path: '/api/ac/v1/ui-badge/shared-data', body: {}, times: 1 },
  );
  await loadUnreadMessageCount();
  await loadUnreadMessageCount();
  expect(controllerOf(BottomBarController).unreadMessageCount).toBe(120);
});
