import type { Page } from '@playwright/test';
import { heading, home } from './pages';
import { expect, test } from './test';

const activity = '/payment/payment-info/payment-activity';
const payment = '/api/ac/v1/payments/scheduled/610001';

const scheduledRow = (page: Page, text: string) => page.getByTestId(/^scheduledItem\d/).filter({ hasText: text });
const pastRow = (page: Page, text: string) =>
  page.getByTestId(/^paymentActivityPastPaymentItem/).filter({ hasText: text });

test('a payment counts as deleted only when the bank has done it', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await page.getByTestId('scheduledPaymentPrimaryButton').click();
  await scheduledRow(page, '$50.00').click();

  const deletePayment = async () => {
    await page.getByTestId('deletePaymentButton').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  };
  await sandbox.answer({ method: 'DELETE', path: payment, status: 500, times: 1 });
  await deletePayment();
  await expect(page.getByTestId('appErrorDialog')).toBeVisible();
  await page.getByTestId('customErrorDialogHeader').click();
  await expect(heading(page, 'One-time payment')).toBeVisible();

  await deletePayment();
  await expect(page.getByText('One-time payment successfully deleted')).toBeVisible();
  await expect(heading(page, 'Payment activity')).toBeVisible();
  await expect(scheduledRow(page, 'Autopay')).toBeVisible();
  await expect(scheduledRow(page, '$50.00')).toBeHidden();
  await page.goBack();
  await expect(home(page)).toBeVisible();
});

test('a payment that came back stands out among those of the last year', async ({ openApp, page }) => {
  await openApp(`${activity}?as=jane_roe`);
  await page.getByTestId('paymentActivityPastTab').click();
  await expect(page.getByLabel('List of 12 items')).toBeVisible();
  await expect(pastRow(page, 'Payment Returned')).toHaveCount(1);
  await pastRow(page, 'Payment Returned').click();
  await expect(
    page.getByText('Your recent payment was returned. Please resubmit your payment to avoid late payment fees.'),
  ).toBeVisible();
});
