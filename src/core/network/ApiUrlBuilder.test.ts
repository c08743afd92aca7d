import { startSandbox } from '../../../sandbox/startSandbox';
import { BuildEnvironment } from '../environment/BuildEnvironment';
import { SecureStorageService } from '../storage/SecureStorageService';
import { ApiUrlBuilder } from './ApiUrlBuilder';
import { ignoreAnswer } from './answers';
import { api } from './api';

const sandbox = startSandbox();

beforeEach(() => SecureStorageService.saveTokens({ tokens: { accessToken: 'token-1' } }));

async function receivedHeaders() {
  await api.post('/anything', {}, ignoreAnswer);
  return (await sandbox.received('/api/ac/v1/anything'))[0].headers;
}

it('sends the full set unless a request asks for another', async () => {
  const { 'x-d-token': botToken, 'x-accountcenter-sessionid': sessionId, ...others } = await receivedHeaders();

  expect(botToken).toMatch(/^bot-token-/);
  expect(sessionId).toBe(await SecureStorageService.getSessionId());
  expect(others).toEqual({
    authorization: 'Bearer token-1',
    'cache-control': 'no-store',
    'content-type': 'application/json',
    prefs: 'bm',
    'user-agent': expect.stringMatching(/^Dalvik/),
    'x-accountcenter-channel': 'NativeApp',
    'x-accountcenter-client': 'tesselcashback',
    'x-authorization-provider': 'OKTA',
    'x-forwarded-for': '192.0.2.17',
    'x-user-request-channel': 'MOBILE',
  });
});

// The bank's gateways tell the callers apart by these sets.
it.each([
  [
    'short',
    () => ApiUrlBuilder.buildAuthHeaderMap(),
    'Authorization X-Accountcenter-Client X-D-Token X-User-Request-Channel X-Authorization-Provider',
  ],
  [
    'common',
    () => ApiUrlBuilder.buildCommonHeaders(),
    'Content-Type X-D-Token X-AccountCenter-Channel X-AccountCenter-Client X-User-Request-Channel User-Agent',
  ],
  [
    'signed-in common',
    () => ApiUrlBuilder.buildCommonHeaders(''),
    'Content-Type X-D-Token Authorization X-Authorization-Provider X-AccountCenter-Channel X-AccountCenter-Client X-User-Request-Channel User-Agent',
  ],
  [
    'public',
    () => ApiUrlBuilder.buildPublicHeaders(),
    'Content-Type X-D-Token X-User-Request-Channel origin referer x-accountcenter-client',
  ],
  [
    'full public',
    () => ApiUrlBuilder.buildPublicHeaders({ full: true }),
    'Content-Type X-D-Token X-User-Request-Channel origin referer x-accountcenter-client User-Agent Prefs X-Forwarded-For x-accountcenter-sessionid',
  ],
  [
    'rewards',
    () => ApiUrlBuilder.buildRewardsHeaders(),
    'Authorization X-Accountcenter-Client X-D-Token Content-Type X-User-Request-Channel Cookie User-Agent Prefs X-Authorization-Provider X-Forwarded-For x-accountcenter-sessionid',
  ],
])('the %s set has exactly its own headers', async (_name, build, names) => {
  expect(Object.keys(await build()).join(' ')).toBe(names);
});

it('forbids caching where the build says so', async () => {
  BuildEnvironment.cachingEnabled = false;
  expect(await ApiUrlBuilder.buildCommonHeaders()).toMatchObject({ 'Cache-Control': 'no-cache' });
  BuildEnvironment.cachingEnabled = true;
});
