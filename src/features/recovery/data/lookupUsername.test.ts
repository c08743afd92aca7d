import { technicalGlitch } from '@/core/network/ApiFailure';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { lookupUsername } from './lookupUsername';

const sandbox = startSandbox();
const path = '/api/ac/v1/security/usernames/lookup';
const request = {
  userNameOrAccountNumber: '6011000000004821',
  zipCode: '43004',
  identificationNumber: '1234',
  identificationType: 'SSN',
};

it('gives the user name, and the cookie that ties the next steps to it', async () => {
  const cookies = 'XPF=0; Path=/, PF=one; Expires=Wed, 09 Jun 2027 10:18:14 GMT; Path=/; Secure, XSRF-TOKEN=two';
  await sandbox.answer({
    path,
    headers: { 'set-cookie': cookies },
    body: { responseType: 'SUCCESS', userName: 'jane_roe' },
  });

  expect((await lookupUsername(request)).value).toEqual({ userName: 'jane_roe', cookie: 'PF=one' });
  expect((await sandbox.received(path))[0]).toMatchObject({ body: request, headers: { clientname: 'tesselcashback' } });
});

const noMatch = expect.stringContaining('does not match our records');

it.each([
  [{ responseType: 'FAIL', statusCode: 400 }, noMatch],
  [{ responseType: 'FAIL', response: [{ responseCode: '00001350' }] }, noMatch],
  [{ responseType: 'FAIL', responseCode: '00001120' }, technicalGlitch],
  [{ responseType: 'SUCCESS' }, technicalGlitch],
  [{}, technicalGlitch],
])('%j is a failure with its text', async (body, message) => {
  await sandbox.answer({ path, status: 400, body });
  expect((await lookupUsername(request)).value).toMatchObject({ message });
});
