import type { Page } from '@playwright/test';
import { heading, home, tap } from './pages';
import { expect, test } from './test';

const path = '/api/ac/v1/bank-accounts';
const nickname = (page: Page) => page.getByTestId('paymentSourceNickname');
const accountNumber = (page: Page) => page.getByTestId('paymentSourceAccountNumber');
const continueButton = (page: Page) => page.getByTestId('addUpdateBankAccountDialogContinueButton');
const cancelButton = (page: Page) => page.getByTestId('addUpdateBankAccountDialogCancelButton');
const addButton = (page: Page) => page.getByTestId('paymentInfoButton');

/** From wherever the app is, to the page that asks for account and day. */
async function startPayment(page: Page) {
  await page.getByTestId('bottomNavigationPaymentsButton').click();
  await tap(page.getByTestId('statementBalancePaymentOptionRadioButton'));
  await tap(page.getByTestId('payContinueButton'));
}

test('an account is added when the bank has it, and pays next', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path, status: 500, times: 1 });
  await openApp('/home?as=ana_diaz');
  await tap(page.getByTestId('popupMenuButton'));
  await tap(page.getByTestId('popupButtonPaymentSource'));
  await expect(page.getByText("It's not you!")).toBeVisible();
  await tap(page.getByRole('button', { name: 'Try again' }));
  await expect(page.getByText('Rent ••••9036')).toBeVisible();

  await tap(addButton(page));
  await cancelButton(page).click();
  await expect(heading(page, 'Payment Info')).toBeVisible();

  await tap(addButton(page));
  await nickname(page).fill('Savings');
  await tap(cancelButton(page));
  await tap(page.getByRole('button', { name: 'Stay on page' }));
  await expect(nickname(page)).toHaveValue('Savings');
  await page.getByTestId('paymentSourceRoutingNumber').fill('011000138');
  await accountNumber(page).fill('000456789');
  await page.getByTestId('paymentSourceConfirmAccountNumber').fill('000456798');
  await continueButton(page).click();
  const mismatch = 'Known Account Number and Confirm Account Number do not match.';
  await expect(page.getByText(mismatch)).toBeVisible();
  await expect(accountNumber(page)).toBeFocused();
  await expect(accountNumber(page)).toHaveAccessibleName(new RegExp(mismatch));

  await page.getByTestId('paymentSourceConfirmAccountNumber').fill('000456789');
  await continueButton(page).dblclick();
  await expect(page.getByText('You added Savings ••••6789')).toBeVisible();
  await expect(page.getByTestId('paymentSourceLimitKey')).toHaveText('You can have only three accounts, maximum.');
  await startPayment(page);
  await expect(page.getByRole('button', { name: /Drop Down, Pay From, Savings/ })).toBeVisible();
});

test('an account goes when the bank has deleted it, and who has none has to add one to pay', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/payment/payment-info?as=sam_code');
  const deleteAccount = async () => {
    await tap(page.getByTestId('bankAccountItemDelete'));
    await tap(page.getByRole('button', { name: 'Confirm' }));
  };
  await sandbox.answer({ path: `${path}/7201`, status: 500, times: 1 });
  await deleteAccount();
  await tap(page.getByTestId('customErrorDialogHeader'));
  await expect(page.getByText('Main ••••5508')).toBeVisible();
  await deleteAccount();
  await expect(page.getByText('Your payment source was successfully deleted.')).toBeVisible();
  await expect(page.getByText('Main ••••5508')).toBeHidden();

  await startPayment(page);
  await expect(heading(page, 'Add a payment source')).toBeVisible();
  await tap(page.getByTestId('actionBack').filter({ visible: true }));
  await expect(heading(page, 'Choose Amount')).toBeVisible();
});

test('an account that is about to pay cannot be changed, and that of autopay goes with a warning only', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/payment/payment-info?as=jane_roe');
  const household = page.getByTestId('bankAccountItem2');
  await expect(household).toContainText(
    "Sorry, you can't change an account that has a payment already scheduled on it.",
  );
  await expect(household.getByRole('button')).toHaveCount(0);
  const everyday = page.getByTestId('bankAccountItem1');
  await expect(everyday.getByRole('button')).toHaveCount(2);
  await tap(everyday.getByTestId('bankAccountItemDelete'));
  await expect(page.getByRole('dialog')).toContainText('Autopay uses this account to pay your card each month.');

  await sandbox.answer({ method: 'DELETE', path: `${path}/7002`, status: 504 });
  await tap(page.getByRole('button', { name: 'Confirm' }));
  await tap(page.getByTestId('customErrorDialogHeader'));
  await expect(page.getByText('We don’t know yet whether one of your earlier changes was made.')).toBeVisible();
});

test('the due day is moved once a year', async ({ openApp, page }) => {
  await openApp('/home?as=jane_roe');
  const openFromHome = async () => {
    await tap(page.getByTestId('popupMenuButton'));
    await tap(page.getByTestId('popupButtonPaymentDueDate'));
  };
  await openFromHome();
  await tap(page.getByRole('button', { name: /^Drop Down, Payment due date/ }));
  await tap(page.getByRole('radio', { name: /^18th of the month|^22nd of the month/ }).last());
  const submitButton = page.getByTestId('changedPaymentDueDateSubmitButton');
  await submitButton.click();
  const termsError = 'Oops. You have to check the box saying you agree to the Payment Due Date Terms first.';
  await expect(page.getByRole('alert', { name: termsError })).toBeFocused();
  const consent = page.getByTestId('changePaymentDueDateTermsCheckBox');
  await page.getByRole('link', { name: 'Change Payment Due Date Terms' }).press('Space');
  await expect(consent).not.toBeChecked();
  await consent.click();
  await submitButton.click();

  await expect(page.getByText('You have a new payment due date')).toBeVisible();
  const dueDay = page.getByTestId('paymentInfoContent1');
  await expect(dueDay).toContainText('of the month is pending.');
  await expect(dueDay.getByRole('button')).toHaveCount(0);
  await tap(page.getByTestId('actionBack'));
  await expect(home(page)).toBeVisible();
  await openFromHome();
  await expect(dueDay).toBeVisible();
});
