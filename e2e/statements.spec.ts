import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { heading } from './pages';
import { expect, test } from './test';

// The bank gives out a statement only to who names its day, and there it is still the day before.
test.use({ timezoneId: 'Pacific/Honolulu' });

const lastYear = new Date().getFullYear() - 1;
/** Home, which lies below, can have failed, too. */
const failure = (page: Page) => page.getByTestId('transactionPage').getByText('technical issue');
const noStatements = "You don't have any statements to display.";

test('somebody reads a statement and keeps it, also while the transactions cannot be loaded', async ({
  page,
  openApp,
  sandbox,
}) => {
  await sandbox.answer({ path: '/api/ac/v1/account/transactions', status: 500 });
  await openApp('/home/transaction-and-statement?as=jane_roe');
  await expect(failure(page)).toBeVisible();
  await expect(page.getByText("you don't have any transactions")).toBeHidden();

  await page.getByRole('button', { name: 'Review statements' }).click();
  await page.getByRole('button', { name: `${lastYear}`, exact: true }).click();
  await page.getByRole('button', { name: /Review September/ }).click();

  await expect(heading(page, 'September Statement')).toBeVisible();
  await expect(page.getByTestId('replayMask').getByText('Page 2', { exact: true })).toBeAttached();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Select to download your statement' }).click();
  const file = await download;
  expect(file.suggestedFilename()).toBe(`statement_September_${lastYear}.pdf`);
  expect(await readFile(await file.path(), 'latin1')).toContain(`(September ${lastYear})`);

  await page.getByRole('button', { name: `September ${lastYear} Page 2` }).click();
  const alone = page.getByRole('dialog', { name: 'Page 2' });
  const paper = alone.getByTestId('replayMask').getByRole('img');
  const { width = 0 } = (await paper.boundingBox()) ?? {};
  await paper.click();
  await expect.poll(async () => (await paper.boundingBox())?.width).toBeGreaterThan(2 * width);
  await alone.getByRole('button', { name: 'Return to previous screen' }).click();
  await expect(alone).toBeHidden();
});

test('a failure does not read as an account without statements', async ({ page, openApp, sandbox }) => {
  const path = '/api/ac/v1/account/statements';
  await sandbox.answer({ path, status: 500 });
  await openApp('/home/transaction-and-statement?as=omar_lee');
  await page.getByRole('button', { name: 'Review statements' }).click();
  await expect(failure(page)).toBeVisible();
  await expect(page.getByText(noStatements)).toBeHidden();

  await sandbox.answer({ path, delayMs: 0 });
  await page.getByRole('button', { name: 'Try again' }).click();

  await expect(page.getByText(noStatements)).toBeVisible();
});
