import type { Page } from '@playwright/test';
import { heading, home, signIn, tap } from './pages';
import { expect, test } from './test';

const preferences = '/api/ac/v1/profile/preferences';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/** Ends the offer of payment protection, the last of the questions. */
const declineProtection = (page: Page) => button(page, 'Cancel and return to the dashboard');
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

test('statements come without paper once the terms are accepted, and by mail again', async ({ openApp, page }) => {
  await openApp('/home?as=ana_diaz');
  await tap(page.getByTestId('dashboardPaperlessEnrollButton'));
  await expect(page.getByText('Status: not enrolled')).toBeVisible();
  await tap(button(page, 'Continue to enroll in paperless'));
  await expect(page.getByText('Oops. You have to check the box saying you agree')).toBeVisible();

  await page.getByRole('checkbox').click();
  await tap(button(page, 'Continue to enroll in paperless'));
  await expect(page.getByText('Congrats!')).toBeVisible();
  await expect(page.getByText('Status: enrolled')).toBeVisible();
  await page.goBack();
  await expect(home(page)).toBeVisible();
  await expect(page.getByTestId('dashboardPaperlessEnrollButton')).toHaveCount(0);

  await openApp('/settings/paperless?as=ana_diaz');
  await tap(button(page, /^Unenroll (in|from) paperless$/));
  await tap(button(page, 'No, stay enrolled'));
  await expect(page.getByText('Status: enrolled')).toBeVisible();
  await tap(button(page, /^Unenroll (in|from) paperless$/));
  await tap(button(page, 'Yes, unenroll me'));
  await expect(page.getByText('Status: not enrolled')).toBeVisible();
});

test('a choice that got lost on the way is looked for', async ({ openApp, page, sandbox }) => {
  await openApp('/settings/paperless?as=jane_roe');
  await sandbox.answer({ method: 'PUT', path: `${preferences}/paperless`, status: 504, times: 1 });
  await tap(button(page, /^Unenroll (in|from) paperless$/));
  await tap(button(page, 'Yes, unenroll me'));
  await expect(page.getByText('We don’t know yet whether your choice was saved.')).toBeVisible();
  await expect(page.getByText('Status: enrolled')).toBeVisible();
});

test('the bank asks once after the sign-in, one question after the other', async ({ openApp, page, sandbox }) => {
  await openApp('/?as=nobody');
  await signIn(page, 'eva_moss');
  const agreement = sheet(page, 'Updated E-Sign and Electronic Communications Agreement');
  await expect(agreement.getByRole('checkbox')).toBeChecked();
  await tap(agreement.getByTestId('eecaEmailTermsButton'));
  await expect(page.getByText('An email has been sent to eva.moss@mail.example')).toBeVisible();
  await tap(agreement.getByTestId('eecaAcceptTermContinueButton'));

  const paperless = sheet(page, 'Paperless statements');
  await expect(paperless).toBeVisible();
  await expect(paperless.getByRole('checkbox')).toHaveCount(0);
  await tap(paperless.getByRole('button', { name: 'Decline to enroll in paperless' }));
  await expect(paperless).toHaveCount(0);
  await tap(declineProtection(page));
  await expect(heading(page, 'Terms and conditions accepted')).toBeVisible();
  const sent = (await sandbox.received()).filter(({ path }) => path.startsWith(preferences));
  expect(sent.map(({ body }) => body)).toMatchObject([
    { eecaEnrolled: 'Y' },
    { paperlessEnrollment: 'REMIND_LATER', presentmentType: 'PAPERLESS NAG' },
  ]);
});

test('who wants to read the agreement first comes back to the question', async ({ openApp, page }) => {
  await openApp('/?as=nobody');
  await signIn(page, 'eva_moss');
  const agreement = sheet(page, 'Updated E-Sign and Electronic Communications Agreement');
  await tap(agreement.getByTestId('eecaRemindMeLaterButton'));
  const paperless = sheet(page, 'Paperless statements');
  await tap(paperless.getByRole('link', { name: 'E-Sign and Electronic Communications Agreement' }).last());
  await tap(agreement.getByTestId('eecaAcceptTermContinueButton'));
  await expect(paperless.getByRole('checkbox')).toHaveCount(0);
  await tap(paperless.getByRole('button', { name: 'Continue to enroll in paperless' }));
  await tap(declineProtection(page));

  await tap(button(page, /^Show \d more/));
  await expect(heading(page, 'Congrats!')).toBeVisible();
  // They have accepted it after all: nothing reminds them of it.
  await expect(heading(page, 'Terms and conditions accepted')).toBeVisible();
  await expect(heading(page, 'Updated terms and conditions')).toHaveCount(0);
});
