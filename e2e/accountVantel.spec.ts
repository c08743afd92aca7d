import type { Page } from '@playwright/test';
import { heading, register, rosa, signUp, tap } from './pages';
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
