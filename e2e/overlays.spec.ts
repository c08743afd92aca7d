import type { Router } from '../src/navigation/Router';
import { expect, test } from './test';

declare const router: Router;

test('a dialog keeps the page out of reach until it is answered or left by back', async ({ openApp, page }) => {
  await openApp('/gallery?part=dialogs');
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await button('Confirm sheet').click();
  await expect(button('Confirm sheet')).toBeHidden();
  for (const name of ['Close', 'Yes, remove it']) {
    await page.keyboard.press('Tab');
    await expect(button(name)).toBeFocused();
  }
  await button('Yes, remove it').click();
  await expect(page.getByText('Answer: remove')).toBeVisible();

  await button('Confirm sheet').click();
  await page.goBack();
  await expect(page.getByText('Answer: keep')).toBeVisible();
  await expect(page).toHaveURL(/gallery/);

  await button('Bank account').click();
  await page.goBack();
  await expect(button('Save')).toBeVisible();

  await page.evaluate(() => router.go('/gallery'));
  await expect(button('Save')).toBeHidden();
});
