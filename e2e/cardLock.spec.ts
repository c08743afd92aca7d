import type { Page } from '@playwright/test';
import { heading, home, tap } from './pages';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });

async function chooseCard(page: Page, holder: string) {
  await button(page, /Select to choose a card/).click();
  await page.getByRole('radio', { name: holder }).click();
}

test('a card that was missed and is found again can be used as before', async ({ openApp, page }) => {
  await openApp('/home?as=ana_diaz');
  await page.getByTestId('cardLockedCheck').click();
  await expect(heading(page, 'Your card is locked')).toBeVisible();
  await button(page, 'Unlock card').click();
  await expect(heading(page, 'Your card is unlocked')).toBeVisible();
  await expect(page.getByText('You can use your card as usual now.')).toBeVisible();

  await page.getByTestId('bottomNavigationHomeButton').click();
  await expect(home(page)).toBeVisible();
  await expect(page.getByTestId('cardLockedCheck')).toHaveCount(0);
  await expect(page.getByTestId('cardLockTile')).toHaveText('Lock card');
});

test('only the card that was chosen is locked, and charges pass as its holder wants', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/settings/lock-and-unlock-cards?as=jane_roe');
  await chooseCard(page, 'Paul Roe');
  await sandbox.answer({
    method: 'PUT',
    path: '/api/ac/v1/card-services/controls/settings',
    status: 500,
    times: 1,
  });
  await button(page, 'Lock card').click();
  await tap(dialog(page, 'Something went wrong.').getByRole('button'));
  await button(page, 'Lock card').click();
  const done = page.getByTestId('cardLockedSuccessAlertContinueButton');
  await expect(heading(page, "Paul's card is locked")).toBeVisible();
  await expect(page.getByText('They will not be able to make purchases')).toBeVisible();
  await tap(done);
  await expect(heading(page, 'Unlock cards')).toBeVisible();

  const charges = page.getByRole('switch');
  await charges.click();
  await tap(button(page, 'Cancel'));
  await expect(page.getByText('Recurring charges: On')).toBeVisible();
  await charges.click();
  await tap(button(page, 'Confirm turning off recurring charges'));
  await tap(done);
  await expect(page.getByText('Recurring charges: Off')).toBeVisible();
  await charges.click();
  await tap(button(page, 'Confirm turning on recurring charges'));
  await expect(page.getByText('Recurring charges: On')).toBeVisible();
  await expect(done).toHaveCount(0);

  await chooseCard(page, 'Jane Roe');
  await expect(button(page, 'Lock card')).toBeVisible();
});

test('purchases that did not pass are listed, and back leads to the lock', async ({ openApp, page }) => {
  await openApp('/settings/lock-and-unlock-cards?as=ana_diaz');
  await button(page, 'Declined transaction history').click();
  const purchases = page.getByTestId('declineTransactionItemKey');
  const more = button(page, /^Review 10 more/);
  await more.click();
  await more.click();
  await expect(page.getByText('Account ending in ••••3055').last()).toBeVisible();
  await expect(more).toHaveCount(0);
  // The list puts rows of its own choice last.
  await expect(purchases.filter({ hasText: '$45.87' })).toBeVisible();

  await page.goBack();
  await expect(heading(page, 'Your card is locked')).toBeVisible();
});
