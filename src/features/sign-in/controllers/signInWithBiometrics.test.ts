import { waitFor } from '@testing-library/react-native';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { signOut } from '@/navigation/signOut';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { LoginController, submitLogin } from './LoginController';
import { signInWithBiometrics } from './signInWithBiometrics';

const sandbox = startSandbox();
const refreshPath = '/__sandbox/native/OktaServiceApi.refreshTokens';
const reportedEvents = async () =>
  (await sandbox.received('/api/ac/v1/useractivitylog/refine')).map(
    ({ body }) => (body as { eventType: string }).eventType,
  );

beforeAll(() => startWithEmptyPages('/', '/home'));
beforeEach(async () => {
  await SecureStorageService.wipeSecureStorage();
  await sandbox.signIn();
  await SecureStorageService.saveUserId('jane_roe');
  LocalStorageService.setBiometricEnabled(true);
});
afterEach(() => session.end());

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

it('ends when somebody else signs in, even without typing a name', async () => {
  const login = controllerOf(LoginController);
  login.fill('omar_lee');
  login.setPassword('Sandbox-2024!');

  await submitLogin();

  expect(session.isOpen).toBe(true);
  expect(LocalStorageService.isBiometricEnabled).toBe(false);
});
