import type { Page } from '@playwright/test';
import { heading, home, typeAnew } from './pages';
import { expect, test } from './test';

const preferencesPath = '/api/ac/v1/card-services/alerts/preferences';

const alert = (page: Page, index: number) => page.getByTestId(`alertsAccountStatusItem:${index}`);
const amount = (page: Page) => page.getByTestId('accountAlertsEnterAmount');
const box = (page: Page, channel: 'email' | 'phoneNumber') =>
  page.getByTestId(channel === 'email' ? 'email_checkbox' : 'phoneNumberCheckbox').first();
const save = (page: Page) => page.getByTestId('cardAlertsSaveChangesButton');
const unsaved = (page: Page) => page.getByRole('dialog', { name: 'You have unsaved changes' });

test('another limit is saved, and whatever else was chosen stays', async ({ openApp, page, sandbox }) => {
  await openApp('/settings?as=jane_roe');
  await page.getByRole('button', { name: 'Continue to review alerts' }).click();
  await expect(page.getByText('j••e@mail.example')).toBeVisible();
  await expect(page.getByText('207-555-1234')).toBeVisible();
  await page.getByTestId('cardAlertsAccountAlertsButton').click();
  await expect(alert(page, 0)).toContainText('on');
  await alert(page, 0).click();
  await expect(amount(page)).toHaveValue('$50');

  await typeAnew(amount(page), '200');
  await box(page, 'email').click();
  await save(page).click();
  const refusal = page.getByRole('dialog', { name: 'Please make a selection' });
  await expect(refusal).toContainText('You must choose one or more delivery methods for changes to be saved');
  await refusal.getByRole('button').click();
  expect((await sandbox.received(preferencesPath)).filter(({ method }) => method === 'PUT')).toEqual([]);

  await box(page, 'email').click();
  await save(page).click();
  await expect(page.getByText('Changes successfully saved.')).toBeVisible();
  await alert(page, 0).click();
  await expect(amount(page)).toHaveValue('$200');
});

test('changes that are not saved are asked about, whichever way leads out', async ({ openApp, page }) => {
  await openApp('/settings/alerts/account?as=jane_roe');
  await alert(page, 2).click();
  await box(page, 'email').click();

  await page.goBack();
  await unsaved(page).getByTestId('iconDialogHeaderKey').click();
  await expect(unsaved(page)).toBeHidden();
  await expect(box(page, 'email')).toBeChecked();

  await page.getByTestId('actionBack').last().click();
  await unsaved(page).getByRole('button', { name: 'Not now' }).click();
  await expect(alert(page, 2)).toContainText('off');
  await page.getByTestId('bottomNavigationHomeButton').click();
  await expect(home(page)).toBeVisible();
});

test('alerts go to nobody who has not confirmed where', async ({ openApp, page }) => {
  await openApp('/settings/alerts/account?as=omar_lee');
  await alert(page, 2).click();
  await box(page, 'email').click();

  const prompt = page.getByRole('dialog', { name: 'Email isn’t confirmed' });
  await expect(box(page, 'email')).not.toBeChecked();
  await prompt.getByRole('button', { name: 'Continue to the email verification screen' }).click();
  await expect(heading(page, 'Check your email')).toBeVisible();
});

test('nobody reads that nothing was sent when the app does not know', async ({ openApp, page, sandbox }) => {
  const nothing = page.getByText('You have no alerts from the past 60 days');
  await sandbox.answer({ path: '/api/ac/v1/card-services/alerts/history', status: 500, times: 1 });
  await openApp('/settings/alerts/history?as=omar_lee');
  await expect(page.getByRole('main').getByRole('alert')).toBeVisible();
  await expect(nothing).toBeHidden();

  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(nothing).toBeVisible();
});
