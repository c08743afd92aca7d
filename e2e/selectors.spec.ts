import type { Locator } from '@playwright/test';
import type { Router } from '../src/navigation/Router';
import { expect, test } from './test';

declare const router: Router;

test('the account that was picked is the one that is shown and used', async ({ openApp, page }) => {
  await openApp('/gallery?part=selectors');
  const source = page.getByTestId('paymentSource').first();
  const accounts = page.getByRole('radiogroup', { name: 'Pay From' });

  await source.getByRole('button', { name: 'Drop Down, Pay From, Checking 4 8 2 1' }).click();
  await expect(accounts.getByRole('radio', { checked: true })).toHaveText('Checking ••••4821');
  await accounts.getByRole('radio', { name: 'Savings 0 9 3 7, 2 of 3' }).click();

  await expect(accounts).toBeHidden();
  await expect(source).toContainText('Savings ••••0937');
  await expect(page.getByText('Pays from a2')).toBeVisible();
});

test('a list low on the page opens upwards and fits the screen', async ({ openApp, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openApp('/gallery?part=selectors');
  const selector = page.getByTestId('lowSelector');
  const subjects = page.getByRole('radiogroup');

  await selector.getByRole('button').click();
  await expect.poll(() => topOf(subjects)).toBeGreaterThan(0);
  const { y, height } = (await subjects.boundingBox())!;
  expect(y + height).toBeLessThan((await topOf(selector)) + 5);

  await subjects.getByRole('radio').last().click();
  await expect(selector).toContainText('Website or mobile account center questions');
});

test('a list closes on back, on a tap beside it and with its page, and nothing else happens', async ({
  openApp,
  page,
}) => {
  await openApp('/gallery?part=selectors');
  const accounts = page.getByRole('radiogroup', { name: 'Pay From' });
  const source = page.getByRole('button', { name: /Pay From/ }).first();
  const red = page.getByRole('radio', { name: 'red' });
  const placeOfRed = (await red.boundingBox())!;

  await source.click();
  await page.goBack();
  await expect(accounts).toBeHidden();

  await source.click();
  await page.mouse.click(placeOfRed.x + 10, placeOfRed.y + 10);
  await expect(accounts).toBeHidden();
  await expect(red).not.toBeChecked();

  await source.click();
  await page.evaluate(() => router.go('/gallery'));
  await expect(page.getByText('Component gallery')).toBeVisible();
  await expect(accounts).toBeHidden();
});

const topOf = async (view: Locator) => (await view.boundingBox())?.y ?? Number.NaN;
