import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { controllerOf } from '@/core/scopes/useController';
import { ProfileController } from '@/features/profile/controllers/ProfileController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { AccountVantelController } from './AccountVantelController';

const sandbox = startSandbox();

it.each([
  ['E', 'N', 0],
  ['N', 'U', 1],
])('goes by what the bank says when the page opens: after %s %s', async (known, now, notices) => {
  const showNotice = jest.spyOn(dialogs, 'showAppErrorDialog').mockReturnValue();
  showNotice.mockClear();
  await sandbox.signIn('eva_moss');
  const profile = { path: '/api/ac/v1/profile', times: 1 };
  await sandbox.answer(
    { ...profile, body: { accountVantelPendingAction: known } },
    { ...profile, body: { accountVantelPendingAction: now } },
  );
  await controllerOf(ProfileController).profileInfo.get();

  await new AccountVantelController().explainPending();

  expect(showNotice).toHaveBeenCalledTimes(notices);
});

it('changes nothing during another change, of which the page did not know without the profile', async () => {
  await sandbox.signIn('eva_moss');
  await sandbox.answer(
    { path: '/api/ac/v1/profile', status: 500, times: 1 },
    { path: '/api/ac/v1/profile', body: { accountVantelPendingAction: 'U' } },
  );
  const vantel = new AccountVantelController();
  await vantel.explainPending();
  vantel.form.change({ isAgreed: true });

  await vantel.change();

  expect(await sandbox.received('/api/ac/v1/account/account-vantel')).toEqual([]);
});
