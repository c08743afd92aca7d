import { waitFor } from '@testing-library/react-native';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { startSandbox } from '../../sandbox/startSandbox';
import { router } from './Router';
import { signOut } from './signOut';
import { startWithEmptyPages } from './startWithEmptyPages';

const sandbox = startSandbox();
const revoked = async () =>
  (await sandbox.received('/__sandbox/native/OktaServiceApi.revokeAccess')).map(({ body }) => (body as string[])[0]);

beforeAll(() => startWithEmptyPages('/', '/home', '/payment'));

beforeEach(async () => {
  await sandbox.signIn();
  await SecureStorageService.saveCashbackHeader('Harbor Home\nHarbor Home Card •4821');
  session.open();
  await router.go('/home');
});

it.each([
  { fault: 'nothing is wrong', answer: { path: '/nothing' } },
  { fault: 'there is no network', answer: { path: '/__sandbox/native/OktaServiceApi.revokeAccess', status: 0 } },
  {
    fault: 'the identity service hangs',
    answer: { path: '/__sandbox/native/OktaServiceApi.revokeAccess', delayMs: 900 },
  },
])('closes the account when $fault', async ({ answer }) => {
  await sandbox.answer(answer);

  await signOut();

  expect([session.isOpen, router.location]).toEqual([false, '/']);
  expect(await SecureStorageService.getAccessToken()).toBeNull();
  expect(await SecureStorageService.readCashbackHeader()).toBe('');
  await waitFor(async () => expect(await revoked()).toHaveLength(2));
});

it.each([true, false])('leaves only to biometric sign-in what opens the account again: %s', async isBiometric => {
  LocalStorageService.setBiometricEnabled(isBiometric);
  const [accessToken, refreshToken] = await sandbox.storedTokens();

  await signOut();

  expect(await sandbox.storedTokens()).toEqual([null, isBiometric ? refreshToken : null]);
  const ended = isBiometric ? [accessToken] : [accessToken, refreshToken];
  await waitFor(async () => expect(await revoked()).toEqual(ended));
});

it('leaves no page of the account on show, and no way back that was begun before', async () => {
  const late = router.go('/payment');
  const isOver = signOut();
  expect(router.tree).toEqual({ cover: [], tabIndex: 0 });

  await Promise.all([isOver, late]);

  expect(router.location).toBe('/');
});
