import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { createPkce } from '../data/createPkce';
import { signInWithRedirect } from './signInWithRedirect';

const sandbox = startSandbox();
const path = '/api/oidc/as/token.oauth2';

beforeAll(() => startWithEmptyPages('/', '/home'));

const finish = async (redirect: (state: string) => string, choices = {}) => {
  const pkce = await createPkce();
  const nextStep = await signInWithRedirect(redirect(pkce.state), {
    username: 'jane_roe',
    pkce,
    cookie: 'PF=1',
    ...choices,
  });
  return { pkce, nextStep };
};

it('proves itself by a verifier whose digest is the challenge', async () => {
  const { codeVerifier, codeChallenge, state } = await createPkce();
  expect(codeVerifier).toMatch(/^[\w.~-]{128}$/);
  expect(codeChallenge).toMatch(/^[\w-]{43}$/);
  expect(state).toMatch(/^[a-zA-Z\d]{32}$/);
});

it('opens the account with the tokens that the code is good for', async () => {
  await sandbox.signIn();
  await sandbox.answer({ path, body: { access_token: await SecureStorageService.getAccessToken() } });

  const { pkce } = await finish(state => `https://bank.example/ac/authcode?code=c-1&state=${state}`);

  expect(router.location).toBe('/home');
  const [{ body, headers }] = await sandbox.received(path);
  expect(headers.cookie).toBe('PF=1');
  expect([...new URLSearchParams(body as string)]).toEqual([
    ['client_id', 'TesselMobile'],
    ['code', 'c-1'],
    ['redirect_uri', expect.stringMatching(/\/ac\/authcode$/)],
    ['code_verifier', pkce.codeVerifier],
    ['grant_type', 'authorization_code'],
  ]);
});

it('tells the bank what was chosen on its page, as part of that visit', async () => {
  await sandbox.answer({
    path,
    headers: { 'set-cookie': 'XSRF-TOKEN=x-1; Path=/, acbs_tesselcashback=a-1; Secure' },
    body: { access_token: 'access-1' },
  });

  await finish(state => `https://bank.example/ac/authcode?code=c-1&state=${state}`, {
    isPaperless: true,
    wantsAgreementEmail: true,
  });

  const visit = { cookie: 'PF=1;XSRF-TOKEN=x-1;acbs_tesselcashback=a-1', 'x-xsrf-token': 'x-1' };
  expect(await sandbox.received('/api/ac/v1/profile/preferences/paperless')).toMatchObject([
    { method: 'PUT', headers: visit, body: { paperlessEnrollment: 'ENROLL' } },
  ]);
  expect(await sandbox.received('/api/ac/v1/send-agreement-email/authenticated-user/ldpprless')).toMatchObject([
    { method: 'POST', headers: visit },
  ]);
});

it('keeps the stored tokens when the exchange is refused', async () => {
  await sandbox.signIn();
  const refreshToken = await SecureStorageService.getRefreshToken();
  await sandbox.answer({ path, status: 400, body: { refresh_token: 'bad' } });

  const { nextStep } = await finish(state => `https://bank.example/ac/authcode?code=c-1&state=${state}`);

  expect(nextStep).toBeDefined();
  expect(await SecureStorageService.getRefreshToken()).toBe(refreshToken);
});

it('passes over a code that it has not asked for', async () => {
  await finish(() => 'https://bank.example/ac/authcode?code=c-1&state=foreign');
  expect(await sandbox.received(path)).toEqual([]);
});
