import { sandboxPassword } from './cardholders';
import { bodyOf, SandboxCopy } from './SandboxCopy';

it('refuses what the bank would refuse', async () => {
  const bank = new SandboxCopy();
  bank.api.post('/payment', async c => Response.json(await bodyOf(c.req.raw)));
  const headers = {
    authorization: `Bearer ${bank.issueTokens('jane_roe').accessToken}`,
    'x-accountcenter-client': 'tesselcashback',
    'x-d-token': 'any',
  };
  const [{ accountId }, { accountId: someoneElses }] = bank.cardholders;
  const pay = async (body: object | string, changedHeaders = {}) => {
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    const request = { method: 'POST', body: text, headers: { ...headers, ...changedHeaders } };
    const answer = await bank.http.request('/api/ac/v1/payment', request);
    return [answer.status, await answer.text()];
  };

  expect(await pay({ accountId, amount: 10.25 })).toEqual([200, JSON.stringify({ accountId, amount: 10.25 })]);
  // Longer than JavaScript's numbers are exact.
  expect(await pay(`{"accountId":${accountId}}`)).toEqual([200, JSON.stringify({ accountId })]);
  expect(await pay({}, { authorization: 'Bearer made-up' })).toEqual([401, expect.stringContaining('access token')]);
  expect(await pay({}, { 'x-accountcenter-client': '' })).toEqual([400, expect.stringContaining('Client')]);
  expect(await pay({}, { 'x-d-token': '' })).toEqual([403, expect.stringContaining('X-D-Token')]);
  expect(await pay({ payments: [{ amount: 0.1 + 0.2 }] })).toEqual([400, expect.stringContaining('fractions')]);
  expect(await pay({ accountId: someoneElses })).toEqual([400, expect.stringContaining('has no account')]);
});

it('says where the names of content pages are', async () => {
  const changes = { page: 'loginPage', texts: { 'login-header': 'Good morning' } };
  const request = { method: 'POST', body: JSON.stringify(changes) };
  const answer = await new SandboxCopy().http.request('/__sandbox/content', request);

  expect([answer.status, await answer.text()]).toEqual([
    400,
    expect.stringContaining('src/content/SubCapabilityId.ts'),
  ]);
});

/** Signs in with the card of a brand, and gives what asks that account. */
async function signInAt(bank: SandboxCopy, brand: string) {
  const credentials = { identifier: `jane_roe@${brand}`, passcode: sandboxPassword };
  const signIn = await bank.callNative('OktaServiceApi.authorization', [true, credentials]);
  const { accessToken } = (await signIn.json()).result.tokens;
  const headers = { authorization: `Bearer ${accessToken}`, 'x-accountcenter-client': brand, 'x-d-token': 'any' };
  return async (path: string, change?: RequestInit) =>
    (await bank.http.request(`/api/ac/v1${path}`, { headers, ...change })).json();
}

it('keeps the accounts of two cards apart', async () => {
  const bank = new SandboxCopy();
  const cardAt = async (brand: string) =>
    (await (await signInAt(bank, brand))('/account/shared-data')).accountNoEndingIn;

  const cards = [await cardAt('harborhome'), await cardAt('tesselcashback')];
  expect(cards).toEqual(['4821', expect.not.stringMatching('4821')]);
  expect([await cardAt('harborhome'), await cardAt('tesselcashback')]).toEqual(cards);
});

it('reaches people at one address, whichever of their cards they name it for', async () => {
  const bank = new SandboxCopy();
  const [askFirst, askSecond] = [await signInAt(bank, 'harborhome'), await signInAt(bank, 'tesselcashback')];
  const body = JSON.stringify({ email: 'jane@new.example', eventData: {} });
  await askSecond('/profile/contact/emailwithconfirmation', { method: 'PUT', body });

  expect(await askFirst('/account/shared-data')).toMatchObject({
    email: 'jane@new.example',
    accountSettings: { isEmailConfirmed: false },
  });
});
