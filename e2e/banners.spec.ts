import { heading } from './pages';
import { expect, test } from './test';

test('banners tell what the bank wants, give way when they are closed, and lead where they say', async ({
  openApp,
  page,
}) => {
  const pastDue = heading(page, 'Your payment is past due');
  const income = heading(page, 'Has your income changed?');
  const close = page.getByRole('button', { name: 'Close the alert' });
  await openApp('/home?as=ana_diaz');
  await expect(pastDue).toBeVisible();
  await expect(income).toBeHidden();
  await expect(close).toBeHidden();

  await page.getByText('Show 1 more').click();
  await page.getByRole('link', { name: 'Update your income' }).click();
  await expect(page).toHaveURL(/\/edit-income/);

  await page.getByText('Show 1 more').click();
  await close.click();
  await expect(income).toBeHidden();
  await expect(pastDue).toBeVisible();

  await page.getByRole('link', { name: 'Make a payment' }).click();
  await expect(page).toHaveURL(/\/payment\b/);
});
