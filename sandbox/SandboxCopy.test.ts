import { SandboxCopy } from './SandboxCopy';

it('refuses what the bank would refuse', async () => {
  const bank = new SandboxCopy();
  bank.http.get(
    '/api/ac/v1/first-name',
    bank.signedIn((c, { firstName }) => c.text(firstName)),
  );
  const statusFor = async (headers: Record<string, string>) =>
    (await bank.http.request('/api/ac/v1/first-name', { headers })).status;
  const valid = {
    authorization: `Bearer ${bank.issueTokens('jane_roe').accessToken}`,
    'x-accountcenter-client': 'tesselcashback',
    'x-d-token': 'any',
  };

  expect(await statusFor(valid)).toBe(200);
  expect(await statusFor({ ...valid, authorization: 'Bearer made-up' })).toBe(401);
  expect(await statusFor({ ...valid, 'x-accountcenter-client': '' })).toBe(400);
  expect(await statusFor({ ...valid, 'x-d-token': '' })).toBe(403);
});
