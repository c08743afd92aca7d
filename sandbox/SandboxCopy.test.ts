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

it('keeps the accounts of two cards apart', async () => {
  const bank = new SandboxCopy();
  const cardAt = async (brand: string) => {
    const credentials = { identifier: `jane_roe@${brand}`, passcode: sandboxPassword };
    const signIn = await bank.callNative('OktaServiceApi.authorization', [true, credentials]);
    const { accessToken } = (await signIn.json()).result.tokens;
    const headers = { authorization: `Bearer ${accessToken}`, 'x-accountcenter-client': brand, 'x-d-token': 'any' };
    const answer = await bank.http.request('/api/ac/v1/account/shared-data', { headers });
    return (await answer.json()).accountNoEndingIn;
  };

  const cards = [await cardAt('harborhome'), await cardAt('tesselcashback')];
  expect(cards).toEqual(['4821', expect.not.stringMatching('4821')]);
  expect([await cardAt('harborhome'), await cardAt('tesselcashback')]).toEqual(cards);
});
