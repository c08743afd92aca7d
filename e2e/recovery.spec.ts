import type { Page } from '@playwright/test';
import { sandboxPassword } from '../sandbox/cardholders';
import { cardField, heading, home, passwordField, register, rosa, signIn, signUp, tap, usernameField } from './pages';
import { expect, type OpenApp, type Sandbox, test } from './test';

/** In `src/app/testBuildRoutes.ts`. */
declare const openPage: (path: string) => Promise<void>;

const registration = '/api/ac/v1/security/registration';

const errorDialog = (page: Page) => page.getByTestId('appErrorDialog');
const button = (page: Page, name: string) => page.getByText(name, { exact: true });

const jane = { card: '4111111111114821', zip: '04101' };

async function forgot(page: Page, openApp: OpenApp, zip = jane.zip) {
  await openApp('/?as=nobody');
  await page.getByText('Forgot username / password?').click();
  await cardField(page).fill(jane.card);
  await page.getByTestId('txtFupZipKey').fill(zip);
  await page.getByTestId('txtFupEditText').fill('6789');
  await tap(page.getByTestId('forgotUsernamePasswordContinueButton'));
}

const sentTo = (sandbox: Sandbox, step: string) => sandbox.received(`${registration}/${step}`);

test('a form says what is missing or wrong, and sends nothing; a scanned card is as good as a typed one', async ({
  openApp,
  page,
  sandbox,
}) => {
  await signUp(page, openApp);
  // Or Chrome fills in the saved password, and offers to save these digits as one.
  await expect(page.getByTestId('txtIdKey')).toHaveAttribute('autocomplete', 'one-time-code');

  await expect(page.getByText('Please enter information and try again.')).toBeVisible();
  await expect(page.getByText('Please enter ZIP code and try again.')).toBeVisible();
  await expect(page.getByText('Please enter SSN and try again.')).toBeVisible();
  await expect(cardField(page)).toBeFocused();
  expect(await sentTo(sandbox, 'account-lookup')).toEqual([]);

  const zipCode = page.getByTestId('txtZipKey');
  await zipCode.fill('0213');
  await zipCode.press('Enter');
  await expect(page.getByText("Please enter the primary cardholder's ZIP Code or Postal Code.")).toBeVisible();

  await page.getByRole('button', { name: 'Select to activate your device' }).click();
  await expect(cardField(page)).toHaveValue('4111 1111 1111 4821');
  await expect(page.getByText('Please enter information and try again.')).toBeHidden();
});

test('somebody without online access signs up, and gets in with exactly what was typed', async ({ openApp, page }) => {
  await signUp(page, openApp, rosa);
  await register(page, 'rosa_kim7');

  await expect(page.getByText('Excellent')).toBeVisible();
  await expect(heading(page, 'Registration Successful')).toBeVisible();
  await expect(page.getByText('You are enrolled in Paperless')).toBeVisible();
  // By itself.
  await signIn(page, 'rosa_kim7', 'Sunny-Day2024');
  await expect(home(page)).toBeVisible();
});

test('a card that is registered already gets nobody any further, and nothing of it stays', async ({
  openApp,
  page,
}) => {
  await signUp(page, openApp, jane);

  await expect(errorDialog(page)).toContainText('This credit card account number is already registered');
  await expect(cardField(page)).toHaveValue('');
});

test('a user name that is taken registers nobody', async ({ openApp, page, sandbox }) => {
  await signUp(page, openApp, rosa);
  await register(page, 'jane_roe');

  await expect(errorDialog(page)).toContainText('Username is not available. Please choose a different username.');
  expect(await sentTo(sandbox, 'register')).toEqual([]);
  await expect(page.getByTestId('registrationUsernameInput')).toHaveValue('jane_roe');
  await expect(page.getByTestId('updateEmailKey')).toHaveValue('');
});

test('a registration without an answer may have worked: people try their new name', async ({
  openApp,
  page,
  sandbox,
}) => {
  await sandbox.answer({ path: `${registration}/register`, status: 0 });
  await signUp(page, openApp, rosa);
  await register(page, 'Rosa_Kim7');

  await expect(errorDialog(page)).toContainText('We don’t know yet whether you’re signed up.');
  await expect(usernameField(page)).toHaveValue('rosa_kim7');
});

test('an agreement that could not be recorded leads to the beginning, and "back" from there to the sign-in', async ({
  openApp,
  page,
  sandbox,
}) => {
  await sandbox.answer({ path: `${registration}/register`, body: { response: [{ responseCode: '00001170' }] } });
  await signUp(page, openApp, rosa);
  await register(page, 'rosa_kim7');

  await expect(page.getByText("We can't complete your registration.")).toBeVisible();
  await expect(cardField(page)).toHaveValue('');
  await page.goBack();
  await expect(usernameField(page)).toBeVisible();
});

test('without a network nothing is sent', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: '/robots.txt', status: 0 });
  await signUp(page, openApp, rosa);

  await expect(errorDialog(page)).toContainText('Oops. There was a problem.');
  expect(await sentTo(sandbox, 'account-lookup')).toEqual([]);
  await errorDialog(page).getByRole('button').press('Enter');
  await expect(cardField(page)).toHaveValue('4111 1111 1111 2210');
});

test('whoever leaves the page open is led away after 15 minutes, unless they want to go on', async ({
  openApp,
  page,
}) => {
  await page.clock.install();
  await signUp(page, openApp, rosa);
  await page.getByTestId('registrationUsernameInput').waitFor();
  const warning = page.getByRole('dialog', { name: 'Time remaining' });

  await page.clock.fastForward('14:05');
  await expect(warning).toContainText(/5\d/);
  await warning.getByRole('button', { name: 'Close' }).press('Enter');
  await page.clock.fastForward('01:30');
  await expect(page.getByTestId('registrationUsernameInput')).toBeVisible();
  await expect(warning).toBeHidden();

  await page.clock.fastForward('13:00');
  await expect(warning).toBeVisible();
  await page.clock.fastForward('01:00');
  await expect(usernameField(page)).toBeVisible();
});

test('no other page keeps for longer with what somebody proves who they are', async ({ openApp, page }) => {
  await page.clock.install();
  await openApp('/gallery?as=nobody');
  await heading(page, 'Component gallery').waitFor();
  for (const path of [
    '/card-activation',
    '/card-activation/additional-card-activation',
    '/forgot-username-or-password',
    '/forgot-username-or-password/found-username',
    '/request-id-code',
    '/request-id-code/have-id-code',
    '/forgot-password/create-new-password',
  ]) {
    await page.evaluate(location => openPage(location), path);
    await expect(usernameField(page)).toBeHidden();
    await page.clock.fastForward('15:00');
    await expect(usernameField(page), path).toBeVisible();
  }

  // Nor does it show for a moment what was typed hours ago.
  await page.evaluate(() => openPage('/card-activation'));
  await page.getByTestId('newCardAccountTermsAndConditionsButton').click();
  await heading(page, 'Privacy Policies & Terms').waitFor();
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 15 * 60_000);
  await page.getByRole('button', { name: 'Return to previous screen' }).click();
  await page.clock.fastForward(500);
  await expect(usernameField(page)).toBeVisible();
});

test('a forgotten user name is found, and stands in the sign-in form', async ({ openApp, page }) => {
  await forgot(page, openApp, '04102');
  await expect(errorDialog(page)).toContainText(
    'The information you entered does not match our records. Please confirm that your information is accurate and try again.',
  );
  await errorDialog(page).getByRole('button', { name: 'Close', exact: true }).press('Enter');
  await expect(cardField(page)).toHaveValue('4111 1111 1111 4821');
  await expect(page.getByTestId('txtFupEditText')).toHaveValue('6789');

  await page.getByTestId('txtFupZipKey').fill(jane.zip);
  await tap(page.getByTestId('forgotUsernamePasswordContinueButton'));
  await expect(heading(page, /^Found you[?!]$/)).toBeVisible();
  await expect(page.getByTestId('username')).toHaveText('jane_roe');
  await button(page, 'Continue to log in').click();
  await expect(usernameField(page)).toHaveValue('jane_roe');
});

test('whoever has forgotten the password may name the user instead of the card', async ({ openApp, page, sandbox }) => {
  const refusal = { resultType: 'FAILURE', errorType: 'oie.selfservice.reset.password.not.allowed' };
  await sandbox.answer({
    path: '/__sandbox/native/OktaServiceApi.validateUsername',
    body: { result: refusal },
    times: 1,
  });
  await signUp(page, openApp, jane);
  await errorDialog(page).getByText('Forgot Password').press('Enter');
  await page.getByRole('button', { name: /^Drop Down, Enter your credit card/ }).click();
  await page.getByRole('radio', { name: 'Username' }).click();
  await page.getByTestId('editWithIconForgotPwd').fill('jane_roe');
  await page.getByTestId('txtFupZipKey').fill(jane.zip);
  await page.getByTestId('txtFupEditText').fill('6789');
  await tap(page.getByTestId('forgotUsernamePasswordContinueButton'));

  // There is neither a phone number nor an e-mail address to which a code could go.
  const sheet = page.getByRole('dialog', { name: 'Need more information' });
  await sheet.getByRole('button', { name: 'Close', exact: true }).press('Enter');
  await expect(sheet).toBeHidden();
  await tap(page.getByRole('button', { name: 'Continue', exact: true }));
  await expect(heading(page, 'Send me an ID code')).toBeVisible();
  // Whoever has a text sent agrees to it.
  await expect(page.getByRole('button', { name: /Message and data rates may apply/ })).toBeVisible();
});

test('a new password takes the place of a forgotten one', async ({ openApp, page, sandbox }) => {
  await forgot(page, openApp);
  await tap(page.getByTestId('foundYouPrimaryButtonKey'));
  await tap(page.getByTestId('ridFieldEmailCode'));
  await page.getByTestId('verifyIdEnterCodeField').fill('123456');
  await tap(page.getByTestId('verifyIdVerifyButton'));

  const newPassword = page.getByTestId('password_onChange_key');
  await newPassword.fill(sandboxPassword);
  await tap(page.getByTestId('onSaveCreateNewPasswordScreen'));
  await expect(page.getByText('You can’t use any of your recent passwords. Please try again.')).toBeVisible();
  await newPassword.fill('Sunny-Day2024');
  await page.keyboard.press('Enter');

  await expect(page.getByText('Your password has been updated.')).toBeVisible();
  await expect(usernameField(page)).toHaveValue('jane_roe');
  await expect(passwordField(page)).toHaveValue('');
  // Whoever has forgotten that one, too, is told nothing of it above the way to the next.
  await page.getByText('Forgot username / password?').click();
  await expect(page.getByTestId('txtFupZipKey')).toBeVisible();
  await expect(page.getByText('Your password has been updated.')).toBeHidden();
  await page.goBack();
  await expect
    .poll(async () => (await sandbox.received('/api/ac/v1/useractivity/authenticate/refine'))[0])
    .toMatchObject({
      headers: { authorization: expect.stringMatching(/^Bearer access-/) },
      body: { eventType: 'FORGOTPASSWORD', username: 'jane_roe@tesselcashback' },
    });

  await signIn(page, 'jane_roe');
  await expect(errorDialog(page)).toBeVisible();
  await errorDialog(page).getByRole('button', { name: 'Close', exact: true }).press('Enter');
  await signIn(page, 'jane_roe', 'Sunny-Day2024');
  await expect(home(page)).toBeVisible();
});
