import { SandboxCopy } from './SandboxCopy';

it('refuses what the bank would refuse', async () => {
  const bank = new SandboxCopy();
  bank.http.post(
    '/api/ac/v1/payment',
    bank.signedIn(async c => c.json(await c.req.json())),
  );
  const headers = {
    authorization: `Bearer ${bank.issueTokens('jane_roe').accessToken}`,
    'x-accountcenter-client': 'tesselcashback',
    'x-d-token': 'any',
  };
  const [{ accountId }, { accountId: someoneElses }] = bank.cardholders;
  const pay = async (body: object, changedHeaders = {}) => {
    const request = { method: 'POST', body: JSON.stringify(body), headers: { ...headers, ...changedHeaders } };
    const answer = await bank.http.request('/api/ac/v1/payment', request);
    return [answer.status, await answer.text()];
  };

  expect(await pay({ accountId, amount: 10.25 })).toEqual([200, JSON.stringify({ accountId, amount: 10.25 })]);
  expect(await pay({}, { authorization: 'Bearer made-up' })).toEqual([401, expect.stringContaining('access token')]);
  expect(await pay({}, { 'x-accountcenter-client': '' })).toEqual([400, expect.stringContaining('Client')]);
  expect(await pay({}, { 'x-d-token': '' })).toEqual([403, expect.stringContaining('X-D-Token')]);
  expect(await pay({ payments: [{ amount: 0.1 + 0.2 }] })).toEqual([400, expect.stringContaining('fractions')]);
  expect(await pay({ accountId: someoneElses })).toEqual([400, expect.stringContaining('has no account')]);
});
