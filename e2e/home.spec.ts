import type { Page } from '@playwright/test';
import { heading, home, logInButton, pullDown } from './pages';
import { expect, test } from './test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('home says what is owed, what is due and what is planned', async ({ openApp, page }) => {
  await openApp('/home?as=jane_roe');
  await expect(home(page)).toContainText('$1,248.37');
  await expect(home(page)).toContainText('Minimum Payment: $35.00');
  await expect(home(page)).toContainText(/Payment scheduled: \d\d\/\d\d\/\d{4}/);
  await expect(home(page)).toContainText('$42.50');
  await expect(button(page, 'Continue to make a payment')).toHaveText('Pay');
  await expect(button(page, 'Continue to manage autopay')).toBeVisible();

  await openApp('/home?as=ana_diaz');
  await expect(page.getByText('Payment past due', { exact: true })).toHaveCSS('color', 'rgb(202, 57, 41)');
  await expect(button(page, 'Unlock card 1 of 1 cards currently locked')).toBeVisible();

  await openApp('/home?as=omar_lee');
  await expect(home(page)).toContainText('No payment due');
  await expect(button(page, 'Go to Payment Info page')).toHaveText('Go to payments');
  await expect(home(page)).not.toContainText(/autopay/i);
});

test('the payment menu tells how many ways it has, and where each leads', async ({ openApp, page }) => {
  await openApp('/home?as=jane_roe');
  await button(page, 'Select payment menu').click();
  await expect(page.getByRole('menuitem', { name: /of 5 options$/ })).toHaveText([
    'Payment activity',
    'Add a payment source',
    'Payment due date',
    'Manage autopay',
    'Review promotional plans',
  ]);

  await page.getByRole('menuitem', { name: 'Go to payment activity 1 of 5 options' }).click();
  await expect(heading(page, 'Payment activity')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/\/payment\?/);

  await page.goBack();
  await button(page, 'Select payment menu').click();
  await page.getByRole('menuitem', { name: 'Review promotional plans 5 of 5 options' }).click();
  await expect(heading(page, 'Promotional Plan Expiring Soon')).toBeVisible();
});

test('a pull shows what was changed elsewhere', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await expect(home(page)).toContainText('Payment scheduled:');

  const payment = { tranStatus: 'Scheduled', tranDate: '2027-05-01' };
  const path = '/api/ac/v1/payments/scheduled';
  await sandbox.answer({ path, times: 1, body: [payment, { ...payment, tranStatus: 'Processing' }] });
  await pullDown(page);
  await expect(home(page)).toContainText('Multiple payments scheduled');

  await sandbox.answer({ path, body: [{ ...payment, tranStatus: 'ENROLLED' }] });
  // While the page is still looking it takes no second pull.
  await expect(async () => {
    await pullDown(page);
    await expect(home(page)).not.toContainText(/payments? scheduled/i, { timeout: 1000 });
  }).toPass();
});

test('what the bank cannot tell looks like nothing else', async ({ openApp, page, sandbox }) => {
  await sandbox.answer(
    { path: '/api/ac/v1/account/summary', body: { payment: { minimumDueAmount: 35 } } },
    { path: '/api/ac/v1/account/transactions', status: 500, times: 1 },
    { path: '/api/ac/v1/payments/scheduled', status: 500 },
    { path: '/api/ac/v1/rewards/transactions', status: 500 },
  );
  await openApp('/home?as=jane_roe');
  await expect(page.getByText('Current rewards')).toBeVisible();
  await expect(page.getByText('Check payment activity')).toBeVisible();
  await expect(home(page)).toContainText('Minimum Payment: $35.00');
  await expect(home(page)).not.toContainText('There are no posted transactions to display right now.');

  await button(page, 'Try again').click();
  await expect(page.getByText('POSTED')).toBeVisible();
});

test('what the bank could not tell comes when people return to the home', async ({ openApp, page, sandbox }) => {
  await sandbox.answer(
    { path: '/api/ac/v1/payments/scheduled', status: 500, times: 1 },
    { path: '/api/ac/v1/rewards/transactions', status: 500, times: 1 },
  );
  await openApp('/home?as=jane_roe');
  await expect(page.getByText('Current rewards')).toBeVisible();

  await page.getByTestId('bottomNavigationPaymentsButton').click();
  await expect(heading(page, 'Choose Amount')).toBeVisible();
  await page.getByTestId('bottomNavigationHomeButton').click();
  await expect(home(page)).toContainText('Payment scheduled:');
  await expect(home(page)).toContainText('$42.50');
});

for (const [address, name] of [
  ['/home', /^PEAK OUTDOOR/],
  ['/home/transaction-and-statement', 'Filter transactions'],
] as const)
  test(`what gets the focus does not hide below the tabs of ${address}`, async ({ openApp, page }) => {
    await openApp(`${address}?as=jane_roe`);
    const button = page.getByRole('button', { name });
    await button.focus();
    const [place, tabs] = await Promise.all([button.boundingBox(), page.getByRole('navigation').boundingBox()]);
    expect((place?.y ?? 0) + (place?.height ?? 0)).toBeLessThanOrEqual(tabs?.y ?? 0);
  });

test('without its figures the account closes', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: '/api/ac/v1/account/summary', status: 500 });
  await openApp('/home?as=jane_roe');
  await expect(heading(page, "It's not you! It's us.")).toBeVisible();
  await button(page, 'Continue to close the app').click();
  await expect(logInButton(page)).toBeVisible();
});

test('another card needs another sign-in', async ({ openApp, page }) => {
  await openApp('/home?as=jane_roe');
  await button(page, 'Log out').click();
  await expect(heading(page, 'You’ll need to log out to access another card.')).toBeVisible();
  await button(page, 'Close log out dialog').click();
  await expect(home(page)).toContainText('$1,248.37');

  await button(page, 'Log out').click();
  await button(page, 'Log out').click();
  await expect(logInButton(page)).toBeVisible();
});
