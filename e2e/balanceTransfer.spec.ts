import type { Page } from '@playwright/test';
import { heading, leapUntil, tap, typeAnew } from './pages';
import { expect, type Sandbox, test, untilAnswered } from './test';

const path = '/api/ac/v1/balance-transfer';
const cardNumber = '5500000000000004';

const amountField = (page: Page) => page.getByTestId('balanceTransferAmountField');
const cardField = (page: Page) => page.getByTestId('balanceTransferCardField');
const startButton = (page: Page) => page.getByTestId('transferBalanceButton').filter({ visible: true });
const historyButton = (page: Page) => page.getByTestId('balanceTransferHistoryButton').filter({ visible: true });
const submitButton = (page: Page) => page.getByTestId('balanceTransferAgreeSubmit');
const sentAmounts = async (sandbox: Sandbox) =>
  (await sandbox.received(`${path}/submit`)).map(({ body }) => (body as { amount: string }).amount);

async function choosePayee(page: Page) {
  await tap(page.getByTestId('balanceTransferSubmitInput'));
  await page.getByRole('radio', { name: /Northfield Bank/ }).click();
  await tap(page.getByTestId('balanceTransferBankAddressSaveButton'));
}

/** From the offer to the review of $250.00. */
async function reviewTransfer(page: Page) {
  await tap(startButton(page));
  await amountField(page).fill('25000');
  await cardField(page).fill(cardNumber);
  await choosePayee(page);
  await expect(heading(page, 'Review and confirm')).toBeVisible();
}

test('a balance is transferred once, as the review says it', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await tap(page.getByTestId('balanceTransferDrawerLearnMoreButton'));
  await expect(page.getByText('Available transfer amount: $3,607.33')).toBeVisible();
  await reviewTransfer(page);
  await expect(page.getByText('5500 0000 0000 0004')).toBeVisible();
  await expect(page.getByText('$260.00')).toBeVisible();

  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await expect(cardField(page)).toHaveValue('5500 0000 0000 0004');
  await expect(amountField(page)).toHaveValue('$250.00');
  await typeAnew(amountField(page), '360733');
  await choosePayee(page);
  await expect(page.getByText('$144.29')).toBeVisible();

  await submitButton(page).click();
  await expect(page.getByText(/^Oops. To continue, please check the box/i)).toBeVisible();
  await page.getByTestId('balanceTransferConsent').click();
  await submitButton(page).dblclick();
  await expect(heading(page, 'Transfer submitted!')).toBeVisible();
  expect(await sentAmounts(sandbox)).toEqual(['3607.33']);

  await page.goBack();
  // The page that goes says so, too.
  await expect(page.getByRole('main').getByText('Available credit: $0.01')).toBeVisible();
  await expect(startButton(page)).toBeHidden();
  await tap(historyButton(page));
  await tap(page.getByRole('button', { name: /Northfield Bank.*\$3,607\.33.*Requested/ }));
  await expect(page.getByText('by 11:59 p.m. ET on the day')).toBeVisible();
});

test('whoever cancels a transfer leaves nothing behind', async ({ openApp, page, sandbox }) => {
  await openApp('/settings/balance-transfer/offer-info?as=jane_roe');
  await reviewTransfer(page);
  await page.goBack();
  await tap(page.getByTestId('balanceTransferCancel'));
  await tap(page.getByRole('button', { name: 'No, Continue' }));
  await expect(amountField(page)).toHaveValue('$250.00');

  await tap(page.getByTestId('balanceTransferCancel'));
  await tap(page.getByTestId('alertDialogPrimaryButton'));
  await tap(startButton(page));
  await expect(amountField(page)).toHaveValue('');
  await expect(cardField(page)).toHaveValue('');
  expect(await sentAmounts(sandbox)).toEqual([]);
});

test('a transfer without an answer shows in the history as soon as the bank has it', async ({
  openApp,
  page,
  sandbox,
}) => {
  await page.clock.install();
  await openApp('/settings/balance-transfer/offer-info?as=jane_roe');
  await reviewTransfer(page);
  // Only who knows the history from before can tell that the transfer is new.
  await untilAnswered(page);
  await page.getByTestId('balanceTransferConsent').click();
  await sandbox.answer({ path: `${path}/submit`, delayMs: 6000, times: 1 });
  await submitButton(page).click();
  await expect.poll(() => sentAmounts(sandbox)).toHaveLength(1);
  await page.clock.fastForward(30_000);
  const doubt = page.getByText(/^We don’t know yet whether your transfer was submitted/);
  await expect(doubt).toBeVisible();
  await expect(page.getByText('Oops.')).toBeHidden();

  await leapUntil(page, () => expect(page.getByRole('button', { name: /Requested/ })).toBeVisible({ timeout: 1000 }));
  await expect(doubt).toBeHidden();
});

test('autopay of the statement balance is worth another look after a transfer', async ({ openApp, page }) => {
  await openApp('/home?as=jane_roe');
  await tap(page.getByTestId('autoPayButton').filter({ visible: true }));
  await tap(page.getByTestId('autoPayEditButton'));
  await tap(page.getByTestId('autoPayMyBalanceOption'));
  await tap(page.getByTestId('autoPayUpdateButton'));
  await tap(page.getByTestId('autoPayUpdateAgreement'));
  await tap(page.getByTestId('autoPaySubmitButton'));
  await tap(page.getByTestId('doneButton'));
  await tap(page.getByTestId('balanceTransferTileLearnMoreButton'));
  await reviewTransfer(page);
  await page.getByTestId('balanceTransferConsent').click();
  await submitButton(page).click();
  await expect(page.getByRole('dialog')).toContainText('We noticed you have autopay set up');
  await tap(page.getByTestId('alertDialogPrimaryButton'));
  await expect(page.getByTestId('autoPayEditButton')).toBeVisible();
});

test('without an offer there still is the history', async ({ openApp, page }) => {
  await openApp('/settings?as=sam_code');
  await tap(page.getByTestId('settingActionTextBalanceTransfer'));
  await expect(heading(page, 'Check back soon!')).toBeVisible();
  await tap(historyButton(page));
  await expect(page.getByRole('button', { name: /Northfield Bank.*Completed/ })).toHaveCount(1);
});
