import type { Page } from '@playwright/test';
import { heading, home, tap } from './pages';
import { expect, test } from './test';

const path = '/api/ac/v1/account/credit-limit/increase-request';
const menuEntry = (page: Page) => page.getByRole('button', { name: 'Continue to Credit Limit Increase page' });
const income = (page: Page) => page.getByTestId('incomeFieldKey');
const submit = (page: Page) => page.getByTestId('submitKey');

test('a higher credit limit is celebrated once, and Home has it', async ({ openApp, page, sandbox }) => {
  await openApp('/settings?as=jane_roe');
  await tap(menuEntry(page));
  await income(page).pressSequentially('85000');
  await expect(income(page)).toHaveValue('$85,000');
  await sandbox.answer({ path, delayMs: 300 });
  await submit(page).dblclick();

  const approval = page.getByTestId('creditLimitApprovalDialog');
  await expect(approval).toContainText('Your New Available Credit');
  await expect(approval).toContainText('Credit Limit: $6,000.00');
  await tap(page.getByTestId('activateCardSuccessDialogScreenCloseButton'));
  await expect(home(page)).toContainText('$6,000.00');
  expect(await sandbox.received(path)).toMatchObject([{ body: { income: 85000 } }]);
});

test('a request that is reviewed leads home, and there is no second one', async ({ openApp, page }) => {
  await openApp('/home?as=ana_diaz');
  await tap(page.getByTestId('learnMoreCreditKey'));
  await submit(page).click();
  await expect(page.getByText('Please enter your annual income as a numeric value.')).toBeVisible();
  await income(page).fill('42000');
  await submit(page).click();
  await expect(heading(page, 'We’re reviewing your credit limit request')).toBeVisible();
  await page.goBack();
  await expect(home(page)).toBeVisible();

  await tap(page.getByTestId('learnMoreCreditKey'));
  await expect(page.getByTestId('appErrorDialog')).toContainText('you have a pending request');
  await tap(page.getByRole('link', { name: 'Secure Message Center' }));
  await expect(heading(page, 'Secure Message Center')).toBeVisible();
});

test('who proves who they are gets the credit that they asked for', async ({ openApp, page, sandbox }) => {
  await openApp('/settings/credit-limit-increase?as=sam_code');
  await income(page).fill('64000');
  await submit(page).click();
  await tap(page.getByRole('button', { name: 'Send verification link' }));
  await expect(heading(page, 'Did you get a text from us?')).toBeVisible();
  await sandbox.followStepUpLink('GREEN');
  await expect(page.getByTestId('creditLimitApprovalDialog')).toBeVisible();
});
