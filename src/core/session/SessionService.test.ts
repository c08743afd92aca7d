import { waitFor } from '@testing-library/react-native';
import { startSandbox } from '../../../sandbox/startSandbox';
import { LocalStorageService } from '../storage/LocalStorageService';
import { SecureStorageService } from '../storage/SecureStorageService';
import { session } from './Session';
import { SessionService } from './SessionService';

const sandbox = startSandbox();
const native = (method: string) => `/__sandbox/native/OktaServiceApi.${method}`;
const sharedData = '/api/ac/v1/account/shared-data';

const revokedTokens = async () =>
  (await sandbox.received(native('revokeAccess'))).map(({ body }) => (body as [string])[0]);

beforeEach(async () => {
  LocalStorageService.setBiometricEnabled(false);
  await sandbox.signIn();
  session.open();
});

it('stores new tokens in place of the old ones, which a log-out revokes at once', async () => {
  const [accessToken, refreshToken] = await sandbox.storedTokens();
  const sessionId = await SecureStorageService.getSessionId();

  expect(await SessionService.extendSession()).toBe('extended');

  const renewed = await sandbox.storedTokens();
  expect(renewed).not.toContain(accessToken);
  expect(renewed).not.toContain(refreshToken);
  expect(await SecureStorageService.getSessionId()).toBe(sessionId);
  expect(await revokedTokens()).toEqual([]);

  session.end();
  await waitFor(async () => expect(await revokedTokens()).toEqual([accessToken]));
});

it('has a second try when the phone cannot store the new tokens at once', async () => {
  await sandbox.answer({ path: '/__sandbox/native/encryption.encrypt', status: 500, body: {}, times: 1 });

  expect(await SessionService.extendSession()).toBe('extended');

  expect(await revokedTokens()).toEqual([]);
  expect(await sandbox.received(native('refreshTokens'))).toHaveLength(1);
});

it('takes new tokens that come late: the identity service gives them only once', async () => {
  jest.useFakeTimers();
  const former = await sandbox.storedTokens();
  await sandbox.answer({ path: native('refreshTokens'), delayMs: 300 });
  const extension = SessionService.extendSession();
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();

  expect(await extension).toBe('extended');
  expect(await sandbox.storedTokens()).not.toEqual(former);
});

const refused = { path: native('refreshTokens'), body: { result: { resultType: 'FAILURE' } } };
const broken = { path: native('refreshTokens'), status: 500, body: { code: 'channel-error' } };
const empty = { path: native('refreshTokens'), body: { result: { resultType: 'SUCCESS' } } };

it.each([
  { reply: 'refuses', answers: [refused], outcome: 'failed', isKept: false },
  { reply: 'does not answer', answers: [broken], outcome: 'failed', isKept: true },
  { reply: 'sends no tokens', answers: [empty], outcome: 'failed', isKept: true },
  {
    reply: 'refuses, with no signal after it',
    answers: [refused, { path: sharedData, status: 0 }],
    outcome: 'failed',
    isKept: true,
  },
  {
    reply: 'does not answer, nor does the bank',
    answers: [broken, { path: sharedData, status: 503 }],
    outcome: 'failed',
    isKept: true,
  },
  {
    reply: 'refuses, and so does the bank',
    answers: [refused, { path: sharedData, status: 401 }],
    outcome: 'refused',
    isKept: true,
  },
])('when the identity service $reply', async ({ answers, outcome, isKept }) => {
  const [accessToken, refreshToken] = await sandbox.storedTokens();
  await sandbox.answer(...answers);

  expect(await SessionService.extendSession()).toBe(outcome);

  expect(await sandbox.storedTokens()).toEqual([accessToken, isKept ? refreshToken : null]);
});

it.each([
  { after: 'a log-out', isBiometric: false, isKept: false },
  { after: 'a log-out with face or finger sign-in on', isBiometric: true, isKept: true },
  { after: 'somebody has signed in anew', isBiometric: true, signsIn: true, isKept: false },
])('keeps of late tokens only what the next sign-in by face or finger needs: $after', async sample => {
  const { isBiometric, signsIn = false, isKept } = sample;
  LocalStorageService.setBiometricEnabled(isBiometric);
  const tokens = { accessToken: 'late access', refreshToken: 'late refresh' };
  await sandbox.answer({ path: native('refreshTokens'), delayMs: 200, body: { result: { tokens } } });
  const extension = SessionService.extendSession();
  await waitFor(async () => expect(await sandbox.received(native('refreshTokens'))).toHaveLength(1));
  session.end();
  await SessionService.dropTokens();
  if (signsIn) await sandbox.signIn();
  const [accessToken, refreshToken] = await sandbox.storedTokens();

  expect(await extension).toBe('failed');

  expect(await sandbox.storedTokens()).toEqual([accessToken, isKept ? 'late refresh' : refreshToken]);
  const revokedLate = async () => (await revokedTokens()).filter(token => token.startsWith('late'));
  await waitFor(async () => expect(await revokedLate()).toEqual(['late access', ...(isKept ? [] : ['late refresh'])]));
  expect(await sandbox.received(sharedData)).toEqual([]);
});
