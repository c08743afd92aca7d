import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { defaultBrandKey } from '@/core/brand/CurrentBrand';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { Box } from '@/core/storage/Box';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { migrateStorage } from '@/core/storage/migrateStorage';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { TimeoutError } from '@/core/util/withTimeLimit';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { secureStore } from '@/platform/secureStore';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { LoginController, submitLogin } from './LoginController';

const sandbox = startSandbox();

beforeAll(() => startWithEmptyPages('/', '/home', '/request-id-code'));
beforeEach(async () => {
  await SecureStorageService.wipeSecureStorage();
  LocalStorageService.setBiometricEnabled(false);
});

it.each([{ isRemembered: true }, { isRemembered: false }])(
  'leaves nothing of the sign-in behind but a name that is to be remembered: $isRemembered',
  async ({ isRemembered }) => {
    const login = controllerOf(LoginController);
    void login.setUsername('Jane_Roe');
    login.setPassword('Sandbox-2024!');
    login.setRememberUsername(isRemembered);
    controllerOf(AlertBannerManager).addAlert({ alertTitle: 'Your code has expired.' });

    await submitLogin();

    expect([session.isOpen, router.location]).toEqual([true, '/home']);
    expect([login.username, login.password]).toEqual([isRemembered ? 'Jane_Roe' : '', '']);
    expect(await SecureStorageService.readUserId()).toBe(isRemembered ? 'jane_roe' : '');
    expect(controllerOf(AlertBannerManager).alerts).toEqual([]);
  },
);

it('sends a password without the blank that a note adds, but with those inside', async () => {
  controllerOf(LoginController).setPassword('my old password ');
  await submitLogin();
  expect(await sandbox.received('/__sandbox/native/OktaServiceApi.authorization')).toMatchObject([
    { body: [true, { passcode: 'my old password' }] },
  ]);
});

it('takes a reply without tokens for a failure that destroys nothing', async () => {
  await sandbox.signIn();
  const former = await sandbox.storedTokens();
  await sandbox.answer({
    path: '/__sandbox/native/OktaServiceApi.authorization',
    body: { result: { resultType: 'SUCCESS', screenName: 'Success_Screen', tokens: {} } },
  });
  const login = controllerOf(LoginController);
  login.setPassword('Sandbox-2024!');

  await submitLogin();

  expect(OverlayRegistry.entries.at(-1)?.name).toBe('Error Dialog');
  expect([session.isOpen, router.location, login.password]).toEqual([false, '/', 'Sandbox-2024!']);
  expect(await sandbox.storedTokens()).toEqual(former);
});

it.each([
  { isBiometric: true, storedAfterwards: [null, expect.any(String)] },
  { isBiometric: false, storedAfterwards: [null, null] },
])(
  'keeps no tokens of an account that could not be opened, but what biometric sign-in needs: $isBiometric',
  async ({ isBiometric, storedAfterwards }) => {
    await SecureStorageService.saveUserId('jane_roe');
    LocalStorageService.setBiometricEnabled(isBiometric);
    await sandbox.answer({ path: '/api/ac/v1/account/shared-data', body: {} });
    const login = controllerOf(LoginController);
    login.fill('jane_roe');
    login.setPassword('Sandbox-2024!');

    await submitLogin();

    expect(session.isOpen).toBe(false);
    await waitFor(async () => expect(await sandbox.storedTokens()).toEqual(storedAfterwards));
    const [revoked] = await waitFor(async () => {
      const received = await sandbox.received('/__sandbox/native/OktaServiceApi.revokeAccess');
      expect(received).not.toEqual([]);
      return received;
    });
    expect(revoked.body).toEqual([expect.stringMatching('access-')]);
  },
);

it('forgets nobody when the phone does not say in time whose face or finger it knows', async () => {
  await sandbox.signIn();
  await SecureStorageService.saveUserId('jane_roe');
  LocalStorageService.setBiometricEnabled(true);
  const login = controllerOf(LoginController);
  const read = secureStore.get;
  const reading = jest.spyOn(secureStore, 'get').mockImplementation(async key => {
    if (key.startsWith('userId')) throw new TimeoutError('No answer');
    return read(key);
  });

  await login.setUsername('jane_roe');
  login.setPassword('Sandbox-2024!');
  await submitLogin();
  reading.mockRestore();

  // Whoever it was that signed in, their account must not open for the face of another.
  expect(session.isOpen).toBe(false);
  expect(LocalStorageService.isBiometricEnabled).toBe(true);
  expect(await SecureStorageService.readUserId()).toBe('jane_roe');
  await submitLogin();
  expect(session.isOpen).toBe(true);
});

// A backup brings to a new phone that they are on, but not what they open the account with.
it.each([
  { phone: 'has no token for them', isOffered: false },
  { phone: 'fails', failure: new Error('The phone is locked'), isOffered: true },
  { phone: 'does not answer in time', failure: new TimeoutError('No answer'), isOffered: true },
  { phone: 'still has to take over what an earlier release has stored', isMigrated: false, isOffered: true },
])('offers face or finger when the phone $phone: $isOffered', async ({ failure, isMigrated = true, isOffered }) => {
  Box.open('migrationBox').clear();
  if (isMigrated) await migrateStorage();
  const read = secureStore.get;
  const reading = jest.spyOn(secureStore, 'get').mockImplementation(async key => {
    if (failure && key.startsWith('oktaRefreshToken')) throw failure;
    return read(key);
  });
  const cards = ['harborhome', defaultBrandKey];
  for (const card of cards) {
    BrandRepository.setBrandKey(card);
    LocalStorageService.setBiometricEnabled(true);
  }

  const login = new LoginController();
  for (const card of cards.reverse()) {
    BrandRepository.setBrandKey(card);
    // Secure storage does one after the other.
    await SecureStorageService.readUserId();
    await waitFor(() => expect(login.canUseBiometrics).toBe(isOffered));
  }
  reading.mockRestore();
  BrandRepository.setBrandKey(defaultBrandKey);
});

it('keeps no password behind the page for the one-time code', async () => {
  const login = controllerOf(LoginController);
  login.fill('sam_code');
  login.setPassword('Sandbox-2024!');

  void submitLogin();

  await waitFor(() => expect(router.location).toBe('/request-id-code'));
  expect([login.username, login.password]).toEqual(['sam_code', '']);
});

it.each([
  { awayMs: 59_000, kept: 'Sandbox-2024!' },
  { awayMs: 60_000, kept: '' },
])('keeps the password of an app that was away for $awayMs ms: "$kept"', ({ awayMs, kept }) => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const now = jest.spyOn(Date, 'now');
  const login = new LoginController();
  login.setPassword('Sandbox-2024!');

  for (const [state, atMs] of [
    ['inactive', 0],
    ['background', 1000],
    ['active', awayMs],
  ] as const) {
    now.mockReturnValue(atMs);
    listen.mock.lastCall?.[1](state);
  }
  now.mockRestore();

  expect(login.password).toBe(kept);
});

it.each([
  { what: 'has begun to type', begin: (login: LoginController) => login.setUsername('o'), name: 'o', left: 'o' },
  { what: 'is about to type', begin: (login: LoginController) => login.beginUsername(), name: '', left: 'jane_roe' },
])('lets no remembered name get between what somebody types who $what', async ({ begin, name, left }) => {
  await SecureStorageService.saveUserId('jane_roe');
  const login = new LoginController();
  void begin(login);

  await waitFor(() => expect(login.rememberUsername).toBe(true));

  expect(login.username).toBe(name);
  login.endUsername();
  expect(login.username).toBe(left);
});

it.each([
  { typed: 'JANE_ROE', isKept: true },
  { typed: 'jane_ro', isKept: false },
])('keeps biometric sign-in for its owner only: $typed', async ({ typed, isKept }) => {
  await sandbox.signIn();
  await SecureStorageService.saveUserId('jane_roe');
  LocalStorageService.setBiometricEnabled(true);
  const login = new LoginController();

  await login.setUsername(typed);

  expect(LocalStorageService.isBiometricEnabled).toBe(isKept);
  expect(await SecureStorageService.hasUserId()).toBe(isKept);
  expect((await SecureStorageService.getRefreshToken()) !== null).toBe(isKept);
});
