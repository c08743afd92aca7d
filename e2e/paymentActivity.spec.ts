import type { Page } from '@playwright/test';
import { easternDay } from '../sandbox/easternDay';
import { heading, home, tap } from './pages';
import { expect, test } from './test';

const activity = '/payment/payment-info/payment-activity';
const payment = '/api/ac/v1/payments/scheduled/610001';

// Two tabs can show the list.
const scheduledRow = (page: Page, text: string) =>
  page.getByTestId(/^scheduledItem\d/).filter({ hasText: text, visible: true });
const pastRow = (page: Page, text: string) =>
  page.getByTestId(/^paymentActivityPastPaymentItem/).filter({ hasText: text });

test('a payment counts as deleted only when the bank has done it', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await tap(page.getByTestId('scheduledPaymentPrimaryButton'));
  await tap(scheduledRow(page, '$50.00'));

  const deletePayment = async () => {
    await tap(page.getByTestId('deletePaymentButton'));
    await tap(page.getByRole('dialog').getByRole('button', { name: 'Confirm' }));
  };
  await sandbox.answer({ method: 'DELETE', path: payment, status: 500, times: 1 });
  await deletePayment();
  await expect(page.getByTestId('appErrorDialog')).toBeVisible();
  await tap(page.getByTestId('customErrorDialogHeader'));
  await expect(heading(page, 'One-time payment')).toBeVisible();

  await deletePayment();
  await expect(page.getByText('One-time payment successfully deleted')).toBeVisible();
  await expect(heading(page, 'Payment activity')).toBeVisible();
  await expect(scheduledRow(page, 'Autopay')).toBeVisible();
  await expect(scheduledRow(page, '$50.00')).toBeHidden();
  // Above another payment it would seem to be that one which is gone.
  await tap(scheduledRow(page, 'Autopay'));
  await expect(page.getByText('One-time payment successfully deleted')).toBeHidden();
  await page.goBack();
  await expect(heading(page, 'Payment activity')).toBeVisible();
  await page.goBack();
  await expect(home(page)).toBeVisible();
});

test('an edited payment keeps account and day, and pays what was chosen', async ({ openApp, page, sandbox }) => {
  await openApp(`${activity}?as=jane_roe`);
  await tap(scheduledRow(page, '$50.00'));
  await tap(page.getByTestId('editPaymentButton'));
  await tap(page.getByRole('button', { name: 'Edit Amount' }));
  await tap(page.getByRole('radio', { name: /Pay your statement balance \$986\.12/ }));
  await tap(page.getByRole('button', { name: 'Update' }));
  await expect(heading(page, '$986.12')).toBeVisible();
  await tap(page.getByTestId('paymentAuthorizeCheckBox'));
  await page.getByTestId('paymentStatementBalanceContinueButton').dblclick();
  await expect(heading(page, 'EXCELLENT')).toBeVisible();

  const changes = (await sandbox.received()).filter(({ method }) => method === 'PUT');
  const body = { accountId: '7001', type: 'SBAL', amount: 986.12, date: easternDay(5) };
  expect(changes).toEqual([expect.objectContaining({ path: payment, body: expect.objectContaining(body) })]);

  await tap(page.getByTestId('doneButton'));
  await tap(page.getByTestId('scheduledPaymentPrimaryButton'));
  await expect(scheduledRow(page, '$986.12')).toBeVisible();
  await expect(scheduledRow(page, '$50.00')).toBeHidden();
});

test('a payment that came back stands out among those of the last year', async ({ openApp, page }) => {
  await openApp(`${activity}?as=jane_roe`);
  await tap(page.getByTestId('paymentActivityPastTab'));
  await expect(page.getByLabel('List of 12 items')).toBeVisible();
  await expect(pastRow(page, 'Payment Returned')).toHaveCount(1);
  await tap(pastRow(page, 'Payment Returned'));
  await expect(
    page.getByText('Your recent payment was returned. Please resubmit your payment to avoid late payment fees.'),
  ).toBeVisible();
});
