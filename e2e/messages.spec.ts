import type { Page } from '@playwright/test';
import { heading } from './pages';
import { expect, test } from './test';

const center = '/settings/secure-message-center';
const row = (page: Page, name: string | RegExp) => page.getByTestId('smcMessageItem').filter({ hasText: name });

test('two conversations are deleted together, the others stay', async ({ openApp, page }) => {
  await openApp(`${center}?as=jane_roe`);
  await page.getByText('Select', { exact: true }).click();
  await page.getByRole('checkbox', { name: /Account responsibility/ }).click();
  await page.getByRole('checkbox', { name: /additional cards/ }).click();
  await page.getByText('Delete (2)').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete', exact: true }).click();

  await expect(page.getByText('Your messages have been deleted.')).toBeVisible();
  await expect(row(page, /./)).toHaveCount(1);
  await expect(row(page, 'Transaction refunds')).toBeVisible();
});

test('a failure does not read as a cardholder without messages', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: '/api/ac/v1/smc/messages', status: 500, times: 1 });
  await openApp(`${center}?as=omar_lee`);
  await expect(page.getByText('technical issue')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();

  await expect(page.getByText("You don't have any conversations. Tap 'New message' to start one.")).toBeVisible();
  await expect(heading(page, 'Secure Message Center')).toBeVisible();
});
