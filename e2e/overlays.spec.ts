import type { Router } from '../src/navigation/Router';
import { expect, test } from './test';

declare const router: Router;

test('a dialog keeps the page out of reach until it is answered or left by back', async ({ openApp, page }) => {
  await openApp('/gallery?part=overlays');
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await button('Ask').click();
  await expect(button('Ask')).toBeHidden();
  for (const name of ['Yes', 'Another question']) {
    await page.keyboard.press('Tab');
    await expect(button(name)).toBeFocused();
  }
  await button('Yes').click();
  await expect(page.getByText('Answer: yes')).toBeVisible();

  await button('Ask').click();
  await page.goBack();
  await expect(page.getByText('Answer: none')).toBeVisible();
  await expect(page).toHaveURL(/gallery/);

  await button('Insist').click();
  await page.goBack();
  await expect(button('Yes')).toBeVisible();

  await page.evaluate(() => router.go('/gallery'));
  await expect(button('Yes')).toBeHidden();
});
