import { heading } from './pages';
import { expect, test } from './test';

test('plans that end soon are told of, explained, and lead to the payment', async ({ openApp, page }) => {
  const reminder = page.getByRole('dialog', { name: 'Promotional Plan Expiring Soon' });
  await openApp('/home?as=jane_roe');
  await page.getByRole('button', { name: 'Review promotional plans' }).click();

  await reminder.getByRole('link', { name: 'statement' }).click();
  await expect(page).toHaveURL(/\/transaction-and-statement/);
  await page.goBack();
  await expect(reminder).toBeHidden();

  await page.getByRole('button', { name: /^12 MONTH DEFERRED INTEREST expand/ }).click();
  await expect(page.getByText('$38.40')).toBeVisible();
  await page.getByRole('button', { name: /^Learn more about 12 MONTH/ }).click();
  await expect(page.getByRole('dialog', { name: 'Deferred Interest Plan' })).toBeVisible();
  await page.getByText('Close', { exact: true }).click();
  await page.getByTestId('actionBack').last().click();
  await expect(heading(page, 'Promotional Plans').last()).toBeVisible();

  await page.getByRole('button', { name: 'Make a payment' }).click();
  await expect(page).toHaveURL(/\/payment\?/);
  await page.getByRole('button', { name: 'Promotional plan details' }).click();
  await reminder.getByRole('button', { name: 'Continue to choose amount' }).click();
  await expect(heading(page, 'Choose Amount')).toBeVisible();
  await expect(page).toHaveURL(/\/payment\?/);
});
