import { waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { publicAlerts } from '@/content/contentLists';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { defaultBrandKey } from '@/core/brand/CurrentBrand';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { wait } from '@/core/util/wait';
import { signOut } from '@/navigation/signOut';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { deviceSecureStore } from '@/platform/deviceSecureStore';
import { OktaServiceApi } from '@/platform/OktaServiceApi';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { LoginController, submitLogin } from './LoginController';
import { signInWithBiometrics, startWithBiometrics } from './signInWithBiometrics';

const sandbox = startSandbox();
const checkPath = '/__sandbox/native/native.checkUserBiometric';
const refreshPath = '/__sandbox/native/OktaServiceApi.refreshTokens';
const reportedEvents = async () =>
  (await sandbox.received('/api/ac/v1/useractivitylog/refine')).map(
    ({ body }) => (body as { eventType: string }).eventType,
  );

beforeAll(() => startWithEmptyPages('/', '/home'));
beforeEach(async () => {
  BrandRepository.setBrandKey(defaultBrandKey);
  await SecureStorageService.wipeSecureStorage();
  await sandbox.signIn();
  await SecureStorageService.saveUserId('jane_roe');
  LocalStorageService.setBiometricEnabled(true);
});
afterEach(() => {
  jest.restoreAllMocks();
  session.end();
});

it('works each time, also when no new refresh token comes, and whatever stands in the field', async () => {
  const tokens = { accessToken: (await sandbox.storedTokens())[0] };
  await sandbox.answer({ path: refreshPath, body: { result: { resultType: 'SUCCESS', tokens } }, times: 1 });
  controllerOf(LoginController).fill('');

  for (let time = 0; time < 2; time += 1) {
    await signInWithBiometrics();
    expect(session.isOpen).toBe(true);
    expect(await SecureStorageService.readUserId()).toBe('jane_roe');
    await signOut();
  }
});

it('forgets nobody whose name the phone cannot read for a moment', async () => {
  const { get } = deviceSecureStore;
  let failures = 2;
  controllerOf(LoginController);
  await SecureStorageService.readUserId();
  jest.spyOn(deviceSecureStore, 'get').mockImplementation(async key => {
    if (key.startsWith('userId_') && failures-- > 0) throw new Error('The phone is locked');
    return get(key);
  });

  await signInWithBiometrics();

  expect(session.isOpen).toBe(true);
  expect(await SecureStorageService.readUserId()).toBe('jane_roe');
});

it.each([
  { answer: 'a refusal', body: { result: { resultType: 'FAILURE' } }, status: 200, events: ['BIOMETRICLOGINFAIL'] },
  { answer: 'no answer', body: undefined, status: 0, events: [] },
])('reports $answer of the identity provider as $events', async ({ body, status, events }) => {
  await sandbox.answer({ path: refreshPath, body, status });

  await signInWithBiometrics();

  expect(session.isOpen).toBe(false);
  // Nobody waits for these reports.
  await new Promise(resolve => setTimeout(resolve, 100));
  await waitFor(async () => expect(await reportedEvents()).toEqual(events));
  expect(LocalStorageService.isBiometricEnabled).toBe(true);
});

it('is told apart from a password in what the bank measures, whether it opens the account or not', async () => {
  const track = jest.spyOn(AdobeAnalyticsServices, 'adobeTrackAction');
  await signInWithBiometrics();
  await signOut();
  await sandbox.answer({ path: refreshPath, status: 0 });

  await signInWithBiometrics();

  const login = { loginType: 'biometric', biometricType: 'Touch ID' };
  await waitFor(() =>
    expect(track.mock.calls.filter(([, action]) => action.startsWith('Login '))).toEqual([
      ['Secure Home', 'Login Success', { loggedIn: true, ...login }],
      ['Log in', 'Login Error', login],
    ]),
  );
});

it('counts no wrong passwords of a session that ended with the app', async () => {
  LocalStorageService.setWrongPasswordCount(2);

  await signInWithBiometrics();

  expect(LocalStorageService.wrongPasswordCount).toBe(0);
});

it('waits no longer than by password, and keeps for the next time what comes later', async () => {
  jest.useFakeTimers();
  await sandbox.answer({ path: refreshPath, delayMs: 300, times: 1 });
  const [, refreshToken] = await sandbox.storedTokens();
  const signingIn = signInWithBiometrics();
  await jest.advanceTimersByTimeAsync(31_000);
  jest.useRealTimers();
  await signingIn;
  expect([session.isOpen, OverlayRegistry.hasDialog]).toEqual([false, true]);

  await waitFor(async () => expect((await sandbox.storedTokens())[1]).not.toBe(refreshToken));
  await signInWithBiometrics();
  expect(session.isOpen).toBe(true);
});

describe('one call of the phone’s storage that is late once the identity provider has said yes', () => {
  async function withFakeTime(work: () => Promise<unknown>) {
    jest.useFakeTimers();
    let isDone = false;
    void work().finally(() => (isDone = true));
    while (!isDone) await jest.advanceTimersByTimeAsync(250);
    jest.useRealTimers();
  }

  it.each([
    ['get', 'beforeInterruption', 4],
    ['get', 'oktaRefreshToken', 4],
    ['get', 'oktaAccessToken', 4],
    ['set', 'oktaRefreshToken', 4],
    ['set', 'oktaRefreshToken', 15],
    ['set', 'beforeInterruption', 4],
    ['set', 'encryptionKey', 4],
    ['set', 'encryptionKey', 15],
    ['set', 'sessionId', 4],
    ['delete', 'beforeInterruption', 4],
    ['delete', 'beforeInterruption', 15],
  ] as const)('leaves what the next try needs: %s %s, by %i s', async (kind, entry, seconds) => {
    const call = deviceSecureStore[kind] as (...args: string[]) => Promise<string & void>;
    let isLate = false;
    jest.spyOn(deviceSecureStore, kind).mockImplementation(async (...args: string[]) => {
      if (!isLate && session.newToken && args[0]?.startsWith(entry)) {
        isLate = true;
        await wait(seconds * 1000);
      }
      return call(...args);
    });

    await withFakeTime(async () => {
      await signInWithBiometrics();
      await wait(30_000);
    });
    expect([isLate, session.isOpen]).toEqual([true, false]);

    const [, refreshToken] = await sandbox.storedTokens();
    expect(await OktaServiceApi.refreshTokens(refreshToken ?? '')).toMatchObject({ resultType: 'SUCCESS' });
  });
});

it('ends with the set of faces and fingers for which it was switched on, and so does its token', async () => {
  const [, refreshToken] = await sandbox.storedTokens();
  await sandbox.answer({ path: checkPath, body: { result: { isAuthenticated: false, message: 'Invalid Key' } } });

  await signInWithBiometrics();

  expect(LocalStorageService.isBiometricEnabled).toBe(false);
  expect(await SecureStorageService.getRefreshToken()).toBeNull();
  await waitFor(async () => {
    const revoked = await sandbox.received('/__sandbox/native/OktaServiceApi.revokeAccess');
    expect(revoked.map(({ body }) => body)).toContainEqual([refreshToken]);
  });
});

it('asks for no face that can open nothing, and says so only after a tap', async () => {
  await SecureStorageService.deleteRefreshToken();

  await startWithBiometrics();
  expect(OverlayRegistry.hasDialog).toBe(false);
  await signInWithBiometrics();
  expect(OverlayRegistry.hasDialog).toBe(true);

  expect(await sandbox.received(checkPath)).toEqual([]);
});

it.each([
  { found: 'its owner', result: { isAuthenticated: true } },
  { found: 'that other faces can open it', result: { isAuthenticated: false, message: 'Invalid Key' } },
])('says nothing about another card when the phone has found $found', async ({ result }) => {
  await sandbox.answer({ path: checkPath, delayMs: 50, body: { result } });
  const looking = signInWithBiometrics();
  BrandRepository.setBrandKey('harborhome');
  await sandbox.signIn();
  LocalStorageService.setBiometricEnabled(true);

  await looking;

  expect(session.isOpen).toBe(false);
  expect(LocalStorageService.isBiometricEnabled).toBe(true);
});

it.each([
  { found: 'its owner', result: { isAuthenticated: true }, delayMs: 1500 },
  { found: 'that other faces can open it', result: { isAuthenticated: false, message: 'Invalid Key' }, delayMs: 1500 },
  {
    found: 'its owner, and while the password is still being checked',
    result: { isAuthenticated: true },
    delayMs: 200,
  },
])('leaves an account alone that is opened by password before the phone has found $found', async answer => {
  const { result, delayMs } = answer;
  await sandbox.answer({ path: checkPath, delayMs, body: { result } });
  await sandbox.answer({ path: '/__sandbox/native/OktaServiceApi.authorization', delayMs: 400 });
  const looking = signInWithBiometrics();
  await waitFor(async () => expect(await sandbox.received(checkPath)).toHaveLength(1));
  controllerOf(LoginController).setPassword('Sandbox-2024!');
  await submitLogin();
  const tokens = await sandbox.storedTokens();

  await looking;

  expect(session.isOpen).toBe(true);
  expect(await sandbox.received(refreshPath)).toEqual([]);
  expect(await sandbox.storedTokens()).toEqual(tokens);
});

it.each([
  { system: 'android', alertType: 'disableBiometricAndroid', isStopped: true },
  { system: 'ios', alertType: 'disableBiometricAndroid', isStopped: false },
  { system: 'ios', alertType: 'disable-mobile', isStopped: true },
] as const)('rests on $system while the bank says $alertType: $isStopped', async ({ system, alertType, isStopped }) => {
  jest.replaceProperty(Platform, 'OS', system);
  const tell = async (...alerts: object[]) => {
    const { pathname } = new URL(ContentPaths.publicAlertsUrl);
    await sandbox.answer({ path: pathname, body: { data: { alertListByPath: { item: { alerts } } } }, times: 1 });
    await publicAlerts.fetch();
  };

  await tell({ alertType });
  await new LoginController().startWithBiometrics();
  expect(await sandbox.received(checkPath)).toHaveLength(isStopped ? 0 : 1);
  await signOut();

  await tell();
  // The bank may also say so while the phone is looking.
  jest.spyOn(AppNativeChannel, 'checkUserBiometric').mockImplementationOnce(async () => {
    await tell({ alertType });
    return { isAuthenticated: true };
  });
  await new LoginController().startWithBiometrics();
  expect(session.isOpen).toBe(!isStopped);
  await signOut();

  await tell();
  await new LoginController().startWithBiometrics();
  expect(session.isOpen).toBe(true);
});

it('ends when somebody else signs in, even without typing a name', async () => {
  const login = controllerOf(LoginController);
  login.fill('omar_lee');
  login.setPassword('Sandbox-2024!');

  await submitLogin();

  expect(session.isOpen).toBe(true);
  expect(LocalStorageService.isBiometricEnabled).toBe(false);
});
