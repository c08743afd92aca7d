import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { ProfileController } from '@/features/profile/controllers/ProfileController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { changeAccountVantel, pendingStatus } from './accountVantel';

const sandbox = startSandbox();

beforeEach(async () => {
  await sandbox.signIn('eva_moss');
  await controllerOf(SharedDataRepository).get();
  await controllerOf(ProfileController).profileInfo.get();
});

const noAnswer = { status: 0 };
const outage = { status: 500 };
const nothingSaid = { status: 200, body: { accountSettings: { accountVantelEnrollmentStatus: 'ENROLL' } } };

it.each([
  ['takes it for done when the bank is working on it after all', noAnswer, 'E', 'done', 'enroll'],
  ['does not know when the bank may still begin', noAnswer, 'N', 'We don’t know yet', 'unEnroll'],
  ['takes an outage without effect for a no', outage, 'N', 'technical', 'unEnroll'],
  ['takes an answer that says nothing for a no', nothingSaid, 'N', 'technical', 'unEnroll'],
])('%s', async (_name, answer, accountVantelPendingAction, outcome, status) => {
  await sandbox.answer(
    { method: 'POST', path: '/api/ac/v1/account/account-vantel', ...answer },
    { path: '/api/ac/v1/profile', body: { accountVantelPendingAction } },
  );

  const change = await changeAccountVantel('enroll');

  expect(
    change.fold(
      ({ message }) => message,
      () => 'done',
    ),
  ).toContain(outcome);
  expect(controllerOf(AccountDetailsNotifier).accountVantelStatus).toBe(status);
});

it('takes the next change at once when the bank is not working on the last one', async () => {
  const body = { accountVantelPendingAction: 'N', accountSettings: { accountVantelEnrollmentStatus: 'ENROLL' } };
  await sandbox.answer({ method: 'POST', path: '/api/ac/v1/account/account-vantel', body });

  expect((await changeAccountVantel('enroll')).isRight()).toBe(true);
  expect(controllerOf(AccountDetailsNotifier).accountVantelStatus).toBe('enroll');
  expect(pendingStatus()).toBeUndefined();
});

it('shows at once everywhere that somebody has joined it or left it', async () => {
  LocalStorageService.saveClientProperties({ doesClientAllowAccountVantel: true, accountVantelType: ['PRO'] });
  await changeAccountVantel('enroll');
  expect(controllerOf(AccountDetailsNotifier).shouldShowAccountVantelTile).toBe(false);

  await changeAccountVantel('unEnroll');
  expect(controllerOf(AccountDetailsNotifier).shouldShowAccountVantelTile).toBe(true);
  expect(pendingStatus()).toBe('unEnroll');
});
