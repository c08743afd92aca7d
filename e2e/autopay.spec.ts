import type { Page } from '@playwright/test';
import { heading, home, leapUntil, tap } from './pages';
import { expect, type Sandbox, test } from './test';

const path = '/api/ac/v1/payments/recurring';
const requests = (sandbox: Sandbox, way: string) => sandbox.received(`${path}/${way}`);

const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const accountList = (page: Page) => page.getByRole('button', { name: /Open checking account dropdown/ });
const agreementBox = (page: Page) => page.getByTestId('autoPayUpdateAgreement');
const submitButton = (page: Page) => page.getByTestId('autoPaySubmitButton');
const errorDialog = (page: Page) => page.getByTestId('appErrorDialog');

/** From the home to the page for account and agreement, with the minimum payment. */
async function chooseMinimum(page: Page) {
  await tap(shown(page, 'autoPayButton'));
  await tap(page.getByTestId('learnContinueButton'));
  await expect(submitButton(page)).toBeVisible();
}

async function chooseAccount(page: Page, name: RegExp) {
  await tap(accountList(page));
  await tap(page.getByRole('radio', { name }));
}

test('autopay is set up once, with the account and the day that the page names', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=ana_diaz');
  await chooseMinimum(page);
  await chooseAccount(page, /Checking/);
  await expect(accountList(page)).toContainText('Checking ••••2741');
  const beginning = page.getByText(/Autopay begins on \d/);
  const firstDay = (await beginning.textContent())?.match(/\d+\/\d+\/\d+/)?.[0] ?? 'no day';

  await submitButton(page).click();
  await expect(page.getByTestId('autoPayAgreementErrorText')).toBeFocused();
  await tap(page.getByRole('link', { name: /Automatic Payments Agreement/ }));
  await expect(page.getByRole('dialog')).toContainText('from a bank account in my name ending in 2741');
  await page.goBack();
  await agreementBox(page).click();
  await submitButton(page).dblclick();
  await expect(heading(page, 'EXCELLENT')).toBeVisible();

  const [month, day, year] = firstDay.split('/');
  const body = { paymentType: 'MIN', paymentAmount: 127, accountId: '7101', nextDueDate: `${year}-${month}-${day}` };
  expect(await requests(sandbox, 'enroll')).toEqual([expect.objectContaining({ body: expect.objectContaining(body) })]);
  await page.goBack();
  await expect(home(page)).toContainText(`Next autopay: ${firstDay}`);
  await page.getByTestId('bottomNavigationPaymentsButton').click();
  await expect(heading(page, 'Choose Amount')).toBeVisible();
});

test('a change starts from what the bank has, and only "Update autopay" counts', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await tap(shown(page, 'autoPayButton'));
  await tap(page.getByTestId('autoPayEditButton'));
  await expect(page.getByTestId('autoPayOtherAmountOption')).toBeChecked();
  await expect(page.getByTestId('autoPayOtherAmountTextField')).toHaveValue('$100.00');
  await expect(accountList(page)).toContainText('Everyday');
  await tap(page.getByTestId('autoPayMyBalanceOption'));
  await tap(page.getByTestId('autoPayUpdateButton'));

  await tap(page.getByTestId('setAutoPaymentPreferencesButton'));
  await chooseAccount(page, /Household/);
  await tap(page.getByTestId('autoPayDialogCloseButton'));
  const review = page.getByTestId('updateAutoPaySetupScreen');
  await expect(review).toContainText('Statement balance');
  await expect(review).toContainText('Everyday');

  await expect(agreementBox(page)).not.toBeChecked();
  await tap(agreementBox(page));
  await tap(submitButton(page));
  await expect(heading(page, 'EXCELLENT')).toBeVisible();
  const body = { paymentType: 'BAL', accountId: '7002' };
  expect(await requests(sandbox, 'edit')).toEqual([expect.objectContaining({ body: expect.objectContaining(body) })]);

  await tap(page.getByTestId('doneButton'));
  await tap(shown(page, 'scheduledPaymentPrimaryButton'));
  await expect(shown(page, 'scheduledItem0')).toContainText('Statement Balance');
});

test('autopay is cancelled when the bank says so, and can be set up again', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await tap(shown(page, 'autoPayButton'));
  const cancel = async () => {
    await tap(page.getByTestId('autoPayCancelButton'));
    await tap(page.getByTestId('cancelAutoPayButton'));
  };
  await sandbox.answer({ method: 'DELETE', path, status: 500, times: 1 });
  await cancel();
  await expect(errorDialog(page)).toContainText('Due to technical difficulties');
  await tap(page.getByTestId('customErrorDialogHeader'));
  await cancel();

  await expect(page.getByText("You've successfully cancelled autopay.")).toBeVisible();
  await expect(heading(page, 'Payment Info')).toBeVisible();
  await page.getByTestId('bottomNavigationHomeButton').click();
  await expect(home(page)).toContainText('Autopay: Not enrolled');
  await chooseMinimum(page);
});

test('autopay ends with the account that pays, and can be set up again', async ({ openApp, page, sandbox }) => {
  await openApp('/payment/payment-info?as=jane_roe');
  await tap(page.getByTestId('bankAccountItem1').getByTestId('bankAccountItemDelete'));
  await expect(page.getByText('please set up autopay with another one')).toBeVisible();
  // The account's figures tell it, too.
  await sandbox.answer({ method: 'GET', path, status: 500, times: 1 });
  await tap(page.getByRole('button', { name: 'Confirm' }));
  await page.getByTestId('bottomNavigationHomeButton').click();
  await expect(home(page)).toContainText('Autopay: Not enrolled');
  await chooseMinimum(page);
});

test('after a payment no page names its day as the next one', async ({ openApp, page }) => {
  // Eight days after the one on which jane_roe pays: the bill that names the next one is late.
  await page.clock.install({ time: Date.now() + 20 * 24 * 60 * 60_000 });
  await openApp('/home?as=jane_roe');
  await expect(shown(page, 'nextAutopayDate')).toHaveText('Next autopay: -');
  await tap(shown(page, 'autoPayButton'));
  await expect(page.getByText('Next Payment date')).toBeVisible();
  await expect(page.getByText('-', { exact: true })).toBeVisible();
});

test('the next day is there also for those who come straight to autopay', async ({ openApp, page }) => {
  await openApp('/settings/manage-automatic-payment?as=jane_roe');
  await expect(page.getByText(/^\d+\/\d+\/\d+$/)).toBeVisible();
});

test('only those read that autopay is cancelled who have done so', async ({ openApp, page, sandbox }) => {
  await openApp('/settings/manage-automatic-payment?as=ana_diaz');
  await expect(page.getByTestId('learnContinueButton')).toBeVisible();

  await page.clock.install();
  await openApp('/settings/manage-automatic-payment?as=jane_roe');
  await sandbox.answer({ method: 'DELETE', path, status: 0 });
  await tap(page.getByTestId('autoPayCancelButton'));
  await tap(page.getByTestId('cancelAutoPayButton'));
  await tap(page.getByTestId('customErrorDialogHeader'));
  await sandbox.answer({ method: 'GET', path, body: { status: '' } });
  const cancelled = page.getByText("You've successfully cancelled autopay.");
  await leapUntil(page, () => expect(cancelled).toBeVisible({ timeout: 1000 }));
});

test('without an answer nobody knows yet, and the home shows it when it is there', async ({
  openApp,
  page,
  sandbox,
}) => {
  await page.clock.install();
  await openApp('/home?as=ana_diaz');
  await chooseMinimum(page);
  await tap(agreementBox(page));
  await sandbox.answer({ method: 'POST', path: `${path}/enroll`, delayMs: 6000, times: 1 });
  await submitButton(page).click();
  await expect.poll(() => requests(sandbox, 'enroll')).toHaveLength(1);
  await page.clock.fastForward(30_000);
  await expect(errorDialog(page)).toContainText('We don’t know yet whether your autopay was changed.');
  await page.getByTestId('customErrorDialogHeader').click();
  await expect(agreementBox(page)).not.toBeChecked();

  await page.getByTestId('bottomNavigationHomeButton').click();
  await expect(home(page)).toContainText('autopay');
  expect(await home(page).textContent()).not.toContain('Not enrolled');
  await leapUntil(page, () => expect(home(page)).toContainText('Next autopay:', { timeout: 1000 }));
});

test('accounts that cannot be loaded are no missing accounts', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: '/api/ac/v1/bank-accounts', status: 500 });
  await openApp('/home?as=sam_code');
  await tap(shown(page, 'autoPayButton'));
  await tap(page.getByTestId('learnContinueButton'));
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(heading(page, 'Add a payment source')).toBeHidden();
});

test('who has just paid can let the same account do so every month', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=ana_diaz');
  await tap(shown(page, 'autoPayButton'));
  await tap(page.getByTestId('autoPayMyBalanceOption'));
  await tap(page.getByTestId('learnContinueButton'));
  await tap(agreementBox(page));
  // Here the set-up is left half-way.
  await tap(page.getByRole('link', { name: 'Make a payment' }));
  await tap(page.getByTestId('minimumBalancePaymentOptionRadioButton'));
  await tap(page.getByTestId('payContinueButton'));
  await tap(page.getByTestId('paymentAuthorizeCheckBox'));
  await tap(page.getByTestId('paymentStatementBalanceContinueButton'));
  await tap(page.getByRole('button', { name: 'Select to enroll in automatic payments' }));

  const review = page.getByTestId('updateAutoPaySetupScreen');
  await expect(review).toContainText('Minimum payment');
  await expect(review).toContainText('Rent ••••9036');
  await expect(agreementBox(page)).not.toBeChecked();

  // Who adds an account on the way finds the sheet as it was left.
  await tap(page.getByTestId('setAutoPaymentPreferencesButton'));
  await tap(page.getByTestId('autoPayMyBalanceOption'));
  await tap(page.getByTestId('newPaymentDialog'));
  await page.getByTestId('paymentSourceNickname').fill('Savings');
  await page.getByTestId('paymentSourceRoutingNumber').fill('011000138');
  await page.getByTestId('paymentSourceAccountNumber').fill('123456789');
  await page.getByTestId('paymentSourceConfirmAccountNumber').fill('123456789');
  await tap(page.getByTestId('addUpdateBankAccountDialogContinueButton'));
  await expect(accountList(page)).toContainText('Savings ••••6789');
  await expect(page.getByTestId('autoPayMyBalanceOption')).toBeChecked();
  await tap(page.getByTestId('autoPayDialogCloseButton'));
  await expect(review).toContainText('Minimum payment');
  await tap(agreementBox(page));
  await tap(submitButton(page));
  await expect(heading(page, 'EXCELLENT')).toBeVisible();
  expect(await requests(sandbox, 'enroll')).toMatchObject([{ body: { paymentType: 'MIN', accountId: '7102' } }]);
});
