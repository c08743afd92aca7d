import type { Page } from '@playwright/test';
import { heading, holdRequests, home, logInButton, signIn, tap } from './pages';
import { expect, type OpenApp, type Sandbox, test } from './test';

const emailPath = '/api/ac/v1/profile/contact/emailwithconfirmation';
const linkPath = '/api/ac/v1/security/stepup/sms-delivery';
const resultPath = '/api/ac/v1/security/stepup/results';

const emailField = (page: Page) => page.getByTestId('editEmailNewEmail').getByRole('textbox');
const refusal = (page: Page) => page.getByRole('alert').getByText('We were unable to complete this action.');

/** Changes the e-mail address of somebody whom the bank wants to know better first. */
async function changeEmail(
  { openApp, page, sandbox }: { openApp: OpenApp; page: Page; sandbox: Sandbox },
  code = '26001',
) {
  await sandbox.answer({
    method: 'PUT',
    path: emailPath,
    status: 401,
    body: { meta: { code, mobilePhoneLast4: '1234' } },
    times: 1,
  });
  await openApp('/settings/profile/edit-email?as=jane_roe');
  await emailField(page).fill('janet@mail.example');
  await page.getByTestId('editEmailVerifyEmail').getByRole('textbox').fill('janet@mail.example');
  await tap(page.getByTestId('editEmailNextKey'));
}

async function sendLink(page: Page) {
  await expect(page.getByText('ending in 1234')).toBeVisible();
  await tap(page.getByRole('button', { name: 'Send verification link' }));
  await expect(heading(page, 'Did you get a text from us?')).toBeVisible();
}

test('whoever follows the link gets what they wanted, once', async ({ openApp, page, sandbox }) => {
  await changeEmail({ openApp, page, sandbox });
  await sendLink(page);
  const letThrough = await holdRequests(page, resultPath);
  await sandbox.followStepUpLink('GREEN');
  // The link and the way back to the app are one thing.
  await expect(page.getByTestId('animatedLoader')).toBeVisible();
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  letThrough();

  await expect(heading(page, 'Check your email')).toBeVisible();
  const email = 'janet@mail.example';
  expect(await sandbox.received(emailPath)).toMatchObject([{ body: { email } }, { body: { email } }]);
});

test('a refusal is told above the filled form, and nothing is sent again', async ({ openApp, page, sandbox }) => {
  await changeEmail({ openApp, page, sandbox });
  await sendLink(page);
  await sandbox.followStepUpLink('RED');
  await expect(refusal(page)).toBeVisible();
  await expect(emailField(page)).toHaveValue('janet@mail.example');
  expect(await sandbox.received(emailPath)).toHaveLength(1);

  await changeEmail({ openApp, page, sandbox }, '26002');
  await expect(refusal(page)).toBeVisible();
  await expect(emailField(page)).toHaveValue('janet@mail.example');
  expect(await sandbox.received(emailPath)).toHaveLength(2);

  await tap(page.getByTestId('editEmailNextKey'));
  await expect(heading(page, 'Check your email')).toBeVisible();
  await expect(refusal(page)).toBeHidden();
});

test('whoever gives up finds the form as it was, and can send it again', async ({ openApp, page, sandbox }) => {
  await changeEmail({ openApp, page, sandbox });
  await sendLink(page);
  await tap(page.getByRole('button', { name: 'Cancel' }));
  await expect(heading(page, 'Edit your email')).toBeVisible();
  await expect(emailField(page)).toHaveValue('janet@mail.example');
  expect(await sandbox.received(emailPath)).toHaveLength(1);

  await tap(page.getByTestId('editEmailNextKey'));
  await expect(heading(page, 'Check your email')).toBeVisible();
});

test('after five minutes the link has to be sent anew, as often as the bank allows', async ({
  openApp,
  page,
  sandbox,
}) => {
  await page.clock.install();
  await changeEmail({ openApp, page, sandbox });
  await sendLink(page);
  await page.clock.fastForward('04:50');
  await expect(heading(page, 'Did you get a text from us?')).toBeVisible();
  await page.clock.fastForward('00:20');
  await expect(heading(page, 'Oops, your link expired')).toBeVisible();

  await sandbox.answer({ path: linkPath, status: 400, times: 1 });
  await page.getByRole('button', { name: 'Resend Link' }).click();
  const notice = page.getByRole('dialog', { name: 'Oops, you can’t send a new link' });
  await notice.getByRole('button').click();
  await expect(notice).toBeHidden();
  await page.getByRole('button', { name: 'Resend Link' }).click();
  await expect(heading(page, 'Did you get a text from us?')).toBeVisible();
  await sandbox.followStepUpLink('YELLOW');
  await expect(heading(page, 'Check your email')).toBeVisible();
});

test.describe('by face', () => {
  const biometricKinds = { path: '/__sandbox/native/native.biometricKinds', body: { result: ['face'] } };
  const biometricCheck = '/__sandbox/native/native.checkUserBiometric';
  const offer = (page: Page) =>
    page.getByRole('dialog', { name: 'Enable Biometric Authentication for your Tessel Cashback account' });

  async function signOut(page: Page) {
    await page.getByTestId('bottomNavigationMoreButton').click();
    await page.getByRole('button', { name: 'Sign out' }).click();
    await expect(logInButton(page)).toBeVisible();
  }

  test('people sign in without typing once they have switched that on', async ({ openApp, page, sandbox }) => {
    await sandbox.answer(biometricKinds);
    await openApp('/?as=nobody');
    await signIn(page, 'jane_roe');
    await tap(offer(page).getByRole('button', { name: 'Select to enable Biometric' }));
    await expect(offer(page)).toBeHidden();
    await expect(page.getByTestId('enableBiometricsOnEnableTap')).toBeHidden();

    await signOut(page);
    await page.getByTestId('loginBiometricsButton').waitFor();
    expect(await sandbox.received(biometricCheck)).toHaveLength(1);

    // Each time anew.
    for (let start = 0; start < 2; start += 1) {
      await openApp('/');
      await expect(home(page)).toBeVisible();
    }
    await expect(offer(page)).toBeHidden();
  });

  test('an offer that was closed does not come again at the next sign-in', async ({ openApp, page, sandbox }) => {
    await sandbox.answer(biometricKinds);
    await openApp('/?as=nobody');
    await signIn(page, 'jane_roe');
    await tap(offer(page).getByTestId('biometricsCloseIcon'));
    await expect(offer(page)).toBeHidden();

    await signOut(page);
    await signIn(page, 'jane_roe');
    await expect(page.getByTestId('enableBiometricsOnEnableTap')).toBeVisible();
    await expect(offer(page)).toBeHidden();
  });

  test('the switch in the settings needs the right face to go on, and none to go off for a week', async ({
    openApp,
    page,
    sandbox,
  }) => {
    await sandbox.answer(biometricKinds, {
      path: biometricCheck,
      body: { result: { isAuthenticated: false } },
      times: 1,
    });
    await openApp('/settings/biometrics?as=jane_roe');
    const toggle = page.getByRole('switch');
    for (const [checks, isOn] of [
      [1, false],
      [2, true],
      [2, false],
    ] as const) {
      await tap(toggle);
      await expect.poll(async () => (await sandbox.received(biometricCheck)).length).toBe(checks);
      await expect(toggle).toBeChecked({ checked: isOn });
    }

    await openApp('/?as=nobody');
    await signIn(page, 'jane_roe');
    await expect(page.getByTestId('enableBiometricsOnEnableTap')).toBeVisible();
    await expect(offer(page)).toBeHidden();
  });
});
