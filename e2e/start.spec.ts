import { expect, test } from './test';

test('opening the app shows its name', async ({ openApp, page }) => {
  await openApp('/?as=nobody');

  await expect(page.getByRole('heading', { name: 'Tessel Mobile' })).toBeVisible();
});
