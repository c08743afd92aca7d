import { waitFor } from '@testing-library/react-native';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { errorMessages } from '@/content/contentLists';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { issuer } from '@/content/issuer';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { controllerOf } from '@/core/scopes/useController';
import { LoginController } from '@/features/sign-in/controllers/LoginController';
import { RecoveryRoutes } from '@/navigation/destinations/RecoveryRoutes';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { BotProtectionBridge } from '@/platform/BotProtectionBridge';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { foundYouTexts } from '../texts/forgotTexts';
import { createNewPasswordTexts } from '../texts/newPasswordTexts';
import { registrationTexts } from '../texts/registrationTexts';
import { CreateNewPasswordController } from './CreateNewPasswordController';
import { FindMyAccountController } from './FindMyAccountController';
import { ForgotCredentialsController } from './ForgotCredentialsController';
import { RegistrationController } from './RegistrationController';

const sandbox = startSandbox();
const showAlert = jest.spyOn(dialogs, 'showAppErrorDialog').mockReturnValue();
const native = '/__sandbox/native/OktaServiceApi.';
const register = '/api/ac/v1/security/registration/register';

beforeEach(() => jest.clearAllMocks());

const freeName = {
  path: '/api/ac/v1/security/registration/verify-user',
  body: { response: [{ responseCode: '00001460' }] },
};

async function signUp() {
  const { form, submit } = new RegistrationController({ 'ALU-Token': 'token', user_phone: 'false' });
  form.change({ username: 'Rosa_Kim7', password: 'Sunny-Day2024', email: 'rosa@mail.example' });
  await submit();
  return form.values;
}

async function choosePassword() {
  const { form, save } = new CreateNewPasswordController('rosa_kim7');
  form.change({ password: 'Sunny-Day2024' });
  await save();
}

it.each([
  [
    'registration without an answer',
    signUp,
    { path: register, status: 0 },
    registrationTexts.registrationOutcomeUnknown,
  ],
  [
    'registration that has failed at the bank',
    signUp,
    { path: register, status: 500 },
    registrationTexts.registrationOutcomeUnknown,
  ],
  [
    'password without an answer',
    choosePassword,
    { path: `${native}resetPassword`, status: 0 },
    createNewPasswordTexts.outcomeUnknown,
  ],
])('a %s may have worked: people find out at the sign-in', async (_what, send, answer, told) => {
  await startWithEmptyPages('/find-my-account', '/');
  await sandbox.answer(answer, freeName);

  await send();

  expect(router.location).toBe('/');
  expect(controllerOf(LoginController).username).toBe('rosa_kim7');
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith(told, expect.anything());
});

it('says on a new phone, too, that no account was found, and not that something went wrong', async () => {
  const { form, submit } = new FindMyAccountController();
  form.change({ cardNumber: '4111111111112210', zipCode: '10001', identificationNumber: '6789' });
  // They come while people type.
  await waitFor(() => expect(errorMessages.value).not.toHaveLength(0));

  await submit();

  expect(showAlert).toHaveBeenCalledWith(expect.stringContaining('could not find your account'), expect.anything());
});

it('keeps the form of a registration that never left the phone', async () => {
  await startWithEmptyPages('/find-my-account', '/');
  await sandbox.answer(freeName);
  jest.spyOn(BotProtectionBridge, 'getToken').mockResolvedValueOnce('token').mockRejectedValueOnce(new Error('late'));

  expect(await signUp()).toMatchObject({ username: 'Rosa_Kim7', email: 'rosa@mail.example' });

  expect(await sandbox.received(register)).toEqual([]);
  expect(router.location).toBe('/find-my-account');
  expect(showAlert).toHaveBeenCalledWith(expect.stringContaining("It's not you!"), expect.anything());
});

it('leads whoever took too long for a new password to a new start', async () => {
  const go = jest.spyOn(router, 'go').mockResolvedValueOnce();

  // Nobody has proved who they are.
  await choosePassword();

  expect(go).toHaveBeenCalledWith('/', { sessionExpired: true });
  expect(showAlert).not.toHaveBeenCalled();
});

it.each([
  ['the bank’s when the brand’s takes too long', 3200, issuer.customerCarePhone],
  ['the brand’s', 100, '800-1'],
])('shows a user name with a number to call, %s', async (_whose, delayMs, phoneNumber) => {
  await startWithEmptyPages('/forgot-username-or-password', '/forgot-username-or-password/found-username');
  const { pathname } = new URL(ContentPaths.clientVariablesUrl('tesselcashback'));
  const item = { clientCsPhoneHtml: { html: '800-1' } };
  await sandbox.answer({ path: pathname, delayMs, body: { data: { clientVariableByPath: { item } } } });
  let words = '';
  jest.spyOn(RecoveryRoutes, 'goFoundUsername').mockImplementationOnce(async () => {
    words = ContentPlaceholders.fillPlainText(foundYouTexts.foundYouPhoneNumber);
  });
  const { form, submit } = new ForgotCredentialsController(false);
  form.change({ cardNumber: '4111111111114821', zipCode: '04101', identificationNumber: '6789' });

  await submit();

  expect(words).toContain(`contact ${phoneNumber} for`);
});

it('ends what was signed in before it opens the way to a new password', async () => {
  await startWithEmptyPages('/forgot-username-or-password', '/request-id-code');
  await sandbox.signIn('omar_lee');
  const { form, submit } = new ForgotCredentialsController(true);
  form.change({ cardNumber: '4111111111114821', zipCode: '04101', identificationNumber: '6789' });

  await submit();

  await waitFor(() => expect(router.location).toBe('/request-id-code'));
  const calls = (await sandbox.received()).flatMap(({ path }) => path.split(native)[1] ?? []);
  expect(calls.slice(-4)).toEqual(['revokeAccess', 'revokeAccess', 'authorization', 'validateUsername']);
});

it('ends the tokens of a new password after the bank has heard of it: with one of them it may end the other', async () => {
  await startWithEmptyPages('/');
  const tokens = { accessToken: 'access', refreshToken: 'refresh' };
  await sandbox.answer({ path: `${native}resetPassword`, body: { result: { resultType: 'SUCCESS', tokens } } });

  await choosePassword();

  const told = '/api/ac/v1/useractivity/authenticate/refine';
  const ended = `${native}revokeAccess`;
  const steps = async () => (await sandbox.received()).filter(({ path }) => [told, ended].includes(path));
  await waitFor(async () => expect(await steps()).toHaveLength(3));
  expect((await steps()).map(({ path }) => path)).toEqual([told, ended, ended]);
});
