import { waitFor } from '@testing-library/react-native';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import type { SignInExtra } from '@/navigation/destinations/DashboardShellRoutes';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { SecureHomeController } from './SecureHomeController';

const sandbox = startSandbox();
const summaryPath = '/api/ac/v1/account/summary';

beforeEach(async () => {
  session.end();
  await sandbox.signIn('jane_roe');
});

it('asks for each figure once at an entry, and for all of them anew at a pull', async () => {
  const home = new SecureHomeController();
  await Promise.all([home.load(), home.load()]);
  expect(await sandbox.received(summaryPath)).toHaveLength(1);

  await sandbox.answer({ path: summaryPath, body: { payment: { outstandingBalance: 7 } } });
  await home.refresh();
  expect(controllerOf(AccountSummaryCache).value?.payment.outstandingBalance).toBe(700);
  expect(controllerOf(SharedDataRepository).value?.firstName).toBe('Jane');
});

it.each<[Partial<SignInExtra>, string]>([
  [{ loginType: 'password' }, 'LOGINSUCCESS'],
  [{ loginType: 'password', isMFALogin: true }, 'MFASUCCESS'],
  [{ loginType: 'biometric', isMFALogin: true }, 'BIOMETRICLOGINSUCCESS'],
])('tells the bank once of a sign-in with %j: %s', async (way, eventType) => {
  const home = new SecureHomeController();
  const signIn = { username: 'jane_roe', loginType: 'password', isMFALogin: false, ...way } as const;
  await Promise.all([home.reportSignIn(signIn), home.reportSignIn(signIn)]);

  const events = async () => (await sandbox.received()).filter(({ path }) => path.includes('useractivity'));
  await waitFor(async () =>
    expect(await events()).toMatchObject([
      { body: { eventType, email: 'jane.roe@mail.example', phoneNumber: '2075551234' } },
    ]),
  );
});
