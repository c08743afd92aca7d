import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { ProfileController } from './ProfileController';

const sandbox = startSandbox();

it('knows how the cardholder signs in, whatever letters the bank has that in', async () => {
  await sandbox.signIn('jane_roe');
  await sandbox.answer({ path: '/api/ac/v1/profile', body: { username: 'JANE_Roe' } });

  const profile = await controllerOf(ProfileController).profileInfo.get();

  expect(profile.value).toMatchObject({ username: 'jane_roe', passwordUpdatedDate: null });
});
