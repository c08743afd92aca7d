import { errorMessages } from '@/content/contentLists';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { commonTexts } from '@/content/tables/commonTexts';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { lookUpAccount } from './lookUpAccount';
import { registerUser, verifyUser } from './registerUser';

const sandbox = startSandbox();
const path = '/api/ac/v1/security/registration';

const owner = {
  cardNumber: '4111111111112210',
  zipCode: '02139',
  identificationType: 'ssn',
  identificationNumber: '6789',
} as const;
const request = { username: 'rosa_kim7', password: 'Sunny-Day2024', email: 'rosa@mail.example', paperless: true };

const coded = (responseCode: string) => ({ response: [{ responseCode }] });
const tokenWith = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.e30`;

const { technicalGlitchError, creditcardAlreadyRegisteredError, registrationPasswordError } = commonTexts;

it('finds an account, and says whether the bank needs a phone number', async () => {
  const token = tokenWith({ registered_user: 'false', name: 'Zoë ÿÿÿ' });
  await sandbox.answer({ path: `${path}/account-lookup`, headers: { token }, body: coded('00001030') });

  expect((await lookUpAccount(owner)).value).toEqual({ 'ALU-Token': token, user_phone: 'false' });
  expect((await sandbox.received(`${path}/account-lookup`))[0]).toMatchObject({
    headers: { clientname: 'tesselcashback', prefs: 'bm' },
    body: {
      piNumber: '4111111111112210',
      zipCode: '02139',
      identificationNumber: '6789',
      identificationType: 'SSN',
      eventData: { jsc: expect.any(String), hdim: '' },
    },
  });
});

it.each([
  ['a registered account', '00001030', { registered_user: 'true' }, '00001030', creditcardAlreadyRegisteredError],
  ['a claim that is no text', '00001030', { registered_user: false }, undefined, technicalGlitchError],
  ['nobody', '00001040', {}, '04059', technicalGlitchError],
  ['a closed account', '00001020', {}, '00001020', technicalGlitchError],
])('tells with its own words why %s cannot sign up', async (_who, responseCode, claims, code, message) => {
  const headers = { token: tokenWith(claims) };
  await sandbox.answer({ path: `${path}/account-lookup`, headers, body: coded(responseCode) });

  expect((await lookUpAccount(owner)).value).toMatchObject({ code, message });
});

it('takes the bank’s words for a code where it has some', async () => {
  await errorMessages.fetch();

  expect((await lookUpAccount({ ...owner, zipCode: '10001' })).value).toMatchObject({
    message: '<p>We could not find your account. Please check the information and try again.</p>',
  });
});

it('takes the bank’s general words for a refusal without an entry, but not for a refused password', async () => {
  const tagId = 'registration-authentication-system-error-message';
  const errorMessageList = [
    { errorCode: '01170', errorMessage: 'Please call us.', tagId, features: [] },
    { errorCode: '04061', errorMessage: 'Who are you?', features: ['Create Account'] },
  ];
  await sandbox.answer({
    path: new URL(ContentPaths.errorMessagesUrl).pathname,
    body: { data: { errorMessageListByPath: { item: { errorMessageList } } } },
  });
  await errorMessages.fetch();

  for (const [code, message] of [
    ['errors.E0000119', 'Please call us.'],
    ['00001120', 'Who are you?'],
    ['00001400', registrationPasswordError],
  ]) {
    await sandbox.answer({ path: `${path}/register`, body: coded(code) });
    expect((await registerUser('token', request)).value).toMatchObject({ message });
  }
});

it('refuses a user name that somebody else has', async () => {
  const { 'ALU-Token': token } = (await lookUpAccount(owner)).getOrElse(() => {
    throw new Error('Nobody was found');
  });

  expect((await verifyUser(token, 'rosa_kim7')).value).toBe(true);
  expect((await verifyUser(token, 'jane_roe')).value).toMatchObject({
    message: 'Username is not available. Please choose a different username.',
  });
});

// An answer without a status is none: the bank may have registered them.
it.each([
  [200, '00001400', { code: '00001400', message: registrationPasswordError, status: 200 }],
  [200, '00001170', { code: '01170', status: 200 }],
  [200, '00001120', { code: '04061', status: 200 }],
  [200, '00009999', { code: undefined, message: technicalGlitchError, status: 200 }],
  [500, '00001160', { code: undefined, message: technicalGlitchError, status: 500 }],
  [0, '', { status: undefined }],
])('reads the answer %d %s to a registration', async (status, code, failure) => {
  await sandbox.answer({ path: `${path}/register`, status, body: coded(code) });

  expect((await registerUser('token', request)).value).toMatchObject(failure);
});

it('tells whether statements come by e-mail from now on', async () => {
  await sandbox.answer({ path: `${path}/register`, body: coded('00001140') });

  expect((await registerUser('token', request)).value).toMatchObject({ isPaperlessDone: false });
});
