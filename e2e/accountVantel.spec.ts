import type { Page } from '@playwright/test';
import { heading, home, register, rosa, signIn, signUp, tap } from './pages';
import { expect, type Sandbox, test } from './test';

const enrollPath = '/api/ac/v1/account/account-vantel/enroll';
const errorDialog = (page: Page) => page.getByTestId('appErrorDialog');

/** The bank offers payment protection to whoever registers next. */
const offerAfterRegistration = (sandbox: Sandbox) =>
  sandbox.answer({
    path: '/api/ac/v1/security/registration/register',
    body: {
      response: [{ responseCode: '00001160' }],
      accountVantel: { accountVantelEligible: true, privateSiteName: 'tesselcashback', accountVantelType: ['PRO'] },
    },
  });

test('who signs up can take payment protection along; the sheet stays until the bank has said yes', async ({
  openApp,
  page,
  sandbox,
}) => {
  await offerAfterRegistration(sandbox);
  await sandbox.answer({ path: enrollPath, status: 400, times: 1 });
  await signUp(page, openApp, rosa);
  await register(page, 'rosa_kim7');

  await expect(heading(page, 'Enroll in Account Vantel Pro')).toBeVisible();
  await tap(page.getByRole('button', { name: /^Learn More/ }));
  const enroll = page.getByTestId('accountVantelEnrollButton');
  await tap(enroll);
  await expect(page.getByText('Oops. You have to check the box')).toBeInViewport();
  expect(await sandbox.received(enrollPath)).toEqual([]);

  const consent = page.getByTestId('accountVantelCheckBox');
  await consent.press('Space');
  await tap(enroll);
  await expect(errorDialog(page)).toContainText('Sorry, you’re unable to enroll at this time');
  await errorDialog(page).getByRole('button').press('Enter');
  await consent.press('Space');
  await tap(enroll);
  await expect(heading(page, 'Registration Successful')).toBeVisible();
  await expect(page.getByText('You are enrolled in Account Vantel Pro')).toBeVisible();
  expect((await sandbox.received(enrollPath)).map(({ body }) => body)).toEqual([
    { reason: 'register' },
    { reason: 'register' },
  ]);
});

test('who goes on without an answer of the bank is told that nobody knows yet', async ({ openApp, page, sandbox }) => {
  await offerAfterRegistration(sandbox);
  await sandbox.answer({ path: enrollPath, status: 0 });
  await signUp(page, openApp, rosa);
  await register(page, 'rosa_kim7');

  await tap(page.getByRole('button', { name: /^Learn More/ }));
  await page.getByTestId('accountVantelCheckBox').press('Space');
  await tap(page.getByTestId('accountVantelEnrollButton'));
  await expect(errorDialog(page)).toContainText('We don’t know yet whether you’re enrolled in Account Vantel Pro.');
  await errorDialog(page).getByRole('button').press('Enter');
  await expect(page.getByTestId('accountVantelCheckBox')).not.toBeChecked();
  await tap(page.getByTestId('accountVantelNotNowButton'));
  await expect(heading(page, 'Registration Successful')).toBeVisible();
  await expect(page.getByRole('alert').getByText('We don’t know yet whether you’re enrolled')).toBeVisible();
});

const vantelPath = '/api/ac/v1/account/account-vantel';
const changeButton = (page: Page) => page.getByTestId('accountVantelEnrollUnEnrollButton');
const status = (page: Page, words: string) => page.getByText(`Status: ${words}`, { exact: true });

test('whoever keeps payment protection sends nothing, and gets its terms by e-mail', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/settings?as=jane_roe');
  await page.getByTestId('settingActionCTAKeyAccountVantel').click();
  await expect(status(page, 'Enrolled')).toBeVisible();
  await tap(changeButton(page));
  await tap(page.getByRole('button', { name: 'Keep Account Vantel' }));
  expect(await sandbox.received(vantelPath)).toEqual([]);

  const emailPath = '/api/ac/v1/send-agreement-email/authenticated-user/ldaa';
  await sandbox.answer({ path: emailPath, body: {}, times: 1 });
  await tap(page.getByTestId('accountVantelTermsLink'));
  await tap(page.getByRole('button', { name: 'Email terms' }));
  await expect(page.getByText("Agreement couldn't be sent")).toBeVisible();
  await page.getByText('Please try again.').click();
  await expect(page.getByText('E-Sign and Electronic Communications Agreement sent')).toBeVisible();
  expect(await sandbox.received(emailPath)).toHaveLength(2);
});

test('payment protection is offered once after sign-in; who takes it loses the tile, and cannot change it at once', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/?as=nobody');
  await signIn(page, 'eva_moss');
  await tap(page.getByTestId('eecaAcceptTermContinueButton'));
  await tap(page.getByRole('button', { name: 'Decline to enroll in paperless' }));
  await expect(heading(page, 'Enroll in Account Vantel pro')).toBeVisible();
  await tap(page.getByRole('button', { name: /^Learn More/ }));
  await expect(status(page, 'Not Enrolled')).toBeVisible();

  await openApp('/');
  await signIn(page, 'eva_moss');
  await expect(page.getByText('You’re not protected with Account Vantel pro')).toBeVisible();
  await page.getByTestId('accountVantelEnrollButton').click();
  await page.getByTestId('accountVantelCheckBox').press('Space');
  await changeButton(page).dblclick();
  await expect(page.getByText('You are successfully enrolled in Account Vantel')).toBeVisible();
  await expect(status(page, 'Enrolled')).toBeInViewport();
  expect(await sandbox.received(vantelPath)).toMatchObject([{ method: 'POST', body: { reason: '' } }]);

  await tap(changeButton(page));
  await expect(page.getByText('You’re unable to make updates right now.')).toBeVisible();
  await page.goBack();
  await expect(home(page)).toBeVisible();
  await expect(page.getByTestId('accountVantelEnrollButton')).toBeHidden();
});

test('whoever wants to end payment protection can do so while the profile is missing', async ({
  openApp,
  page,
  sandbox,
}) => {
  await sandbox.answer({ path: '/api/ac/v1/profile', status: 500 });
  await openApp('/settings/account-vantel-pro?as=jane_roe');
  await tap(changeButton(page));
  await tap(page.getByRole('button', { name: 'Yes, unenroll me' }));
  await expect(page.getByText('You’ve unenrolled from Account Vantel')).toBeVisible();
  await expect(status(page, 'Not Enrolled')).toBeVisible();
  expect(await sandbox.received(vantelPath)).toMatchObject([{ method: 'PUT' }]);
});
