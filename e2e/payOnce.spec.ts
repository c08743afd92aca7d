import type { Locator, Page } from '@playwright/test';
import { heading, home, leapUntil, tap } from './pages';
import { expect, type Sandbox, test, untilAnswered } from './test';

const scheduled = '/api/ac/v1/payments/scheduled';
const checksOf = (sandbox: Sandbox) => sandbox.received(`${scheduled}/validate`);
const paymentsOf = async (sandbox: Sandbox) =>
  (await sandbox.received(scheduled)).filter(({ method }) => method === 'POST').map(({ body }) => body);

const continueButton = (page: Page) => page.getByTestId('payContinueButton');
const submitButton = (page: Page) => page.getByTestId('paymentStatementBalanceContinueButton');
const dayField = (page: Page) => page.getByTestId('paymentStatementBalanceShowFullCalendar');
const authorizeBox = (page: Page) => page.getByTestId('paymentAuthorizeCheckBox');
const errorDialog = (page: Page) => page.getByTestId('appErrorDialog');
const tab = (page: Page, name: string) => page.getByTestId(`bottomNavigation${name}Button`);

/** Chooses what is so many days after the first that is on offer: journeys work after the cut-off, too. */
async function chooseDay(page: Page, days: number) {
  await tap(dayField(page));
  await tap(page.getByTestId('datePickerCalendar').nth(days));
}

async function acceptDay(page: Page) {
  await tap(page.getByTestId('paymentDateModalContinueButton'));
  await expect(page.getByTestId('calendarWidget')).toBeHidden();
}

/** "01/07/27" as the bank has it. */
async function dayOn(field: Locator): Promise<string> {
  const [month, day, year] = ((await field.textContent()) ?? '').split('/');
  return `20${year}-${month}-${day}`;
}

async function chooseMinimum(page: Page) {
  await tap(page.getByTestId('minimumBalancePaymentOptionRadioButton'));
  await tap(continueButton(page));
  await expect(submitButton(page)).toBeVisible();
}

test('a bill is paid once, and no way leads back to its form', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await tab(page, 'Payments').click();
  await chooseMinimum(page);
  await chooseDay(page, 8);
  await acceptDay(page);
  const date = await dayOn(dayField(page));
  await authorizeBox(page).click();
  await submitButton(page).dblclick();

  await expect(heading(page, 'EXCELLENT')).toBeVisible();
  const [payment] = await paymentsOf(sandbox);
  expect(payment).toMatchObject({ accountId: '7003', type: 'MIN', amount: 35, date });
  expect([(await paymentsOf(sandbox)).length, (await checksOf(sandbox)).length]).toEqual([1, 1]);
  expect((await checksOf(sandbox))[0].query).toMatchObject({ 'payment-amount-type': 'MIN', 'payment-date': date });
  for (const text of ['$35.00', 'Holidays']) {
    await expect(page.getByText(text, { exact: true }).filter({ visible: true })).toHaveCount(1);
  }
  await page.goBack();
  await expect(home(page)).toBeVisible();

  // The same again is refused, and needs a choice and a tick of its own.
  await tab(page, 'Payments').click();
  await expect(page.getByTestId('minimumBalancePaymentOptionRadioButton')).not.toBeChecked();
  await chooseMinimum(page);
  // Whoever is faster than the list of payments hears it from the bank.
  await untilAnswered(page);
  await chooseDay(page, 8);
  await expect(page.getByText('Sorry, that won’t work')).toBeVisible();
  await page.goBack();
  await acceptDay(page);
  await expect(authorizeBox(page)).not.toBeChecked();
  await submitButton(page).click();
  await expect(page.getByTestId('checkBoxErrorMessageKey')).toBeFocused();
  await authorizeBox(page).click();
  await submitButton(page).click();
  await expect(errorDialog(page)).toContainText(
    'A scheduled or pending payment already exists for your selected date and checking account.',
  );
  expect(await paymentsOf(sandbox)).toHaveLength(1);
});

test('account and day stay chosen while "More" is open, and after a failed check', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/payment?as=jane_roe');
  await chooseMinimum(page);
  await tap(page.getByRole('button', { name: /Drop Down, Pay From/ }));
  await tap(page.getByRole('radio', { name: /Everyday/ }));
  await chooseDay(page, 9);
  await acceptDay(page);
  const date = await dayOn(dayField(page));

  await tab(page, 'More').click();
  await expect(page.getByRole('button', { name: 'Edit your profile' })).toBeVisible();
  await page.mouse.click(20, 400);
  await authorizeBox(page).click();
  await sandbox.answer({ path: `${scheduled}/validate`, status: 500, times: 1 });
  await submitButton(page).click();
  await expect(errorDialog(page)).toContainText('One-time payment');
  expect(await paymentsOf(sandbox)).toEqual([]);
  await page.getByTestId('customErrorDialogHeader').click();

  await submitButton(page).click();
  await expect(page.getByText('Everyday', { exact: true })).toBeVisible();
  expect(await paymentsOf(sandbox)).toMatchObject([{ accountId: '7002', date }]);
});

test('who pays late is told so, and that nobody knows yet when the bank does not answer', async ({
  openApp,
  page,
  sandbox,
}) => {
  await page.clock.install();
  await openApp('/payment?as=ana_diaz');
  await expect(page.getByText('Oops. Your bill is past due.')).toBeVisible();
  await expect(page.getByText(/by \d+:00 p.m.|Important info/)).toHaveCount(0);
  await chooseMinimum(page);
  await chooseDay(page, 3);
  await acceptDay(page);
  await authorizeBox(page).click();

  await sandbox.answer({ method: 'POST', path: scheduled, delayMs: 6000, times: 1 });
  await submitButton(page).click();
  await expect.poll(() => paymentsOf(sandbox)).toHaveLength(1);
  await page.clock.fastForward(30_000);
  await expect(errorDialog(page)).toContainText('We don’t know yet whether your payment was scheduled.');
  await page.getByTestId('customErrorDialogHeader').click();
  await expect(authorizeBox(page)).not.toBeChecked();

  await tab(page, 'Home').click();
  await leapUntil(page, () => expect(home(page)).toContainText('Payment scheduled:', { timeout: 1000 }));
});

test('a payment that saves interest is made on the day for which it was calculated', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/payment?as=jane_roe');
  await tap(page.getByTestId('paymentAmountCalculateButton'));
  await tap(page.getByRole('radio', { name: /^Due Date/ }));
  await tap(page.getByRole('button', { name: 'Calculate Now' }));
  await expect(submitButton(page)).toBeVisible();
  const [calculation] = await sandbox.received('/api/ac/v1/payments/calculategracepayment');
  expect(calculation.body).toEqual({ paymentType: 'GRACE', date: await dayOn(dayField(page)) });
  await expect(page.getByRole('heading', { name: /^\$\d+\.\d\d$/ })).toBeVisible();

  await dayField(page).click();
  await expect(heading(page, 'Save on Interest')).toBeVisible();
  await expect(submitButton(page)).toBeHidden();
});

test('nobody gets to payments without accepting their terms', async ({ openApp, page }) => {
  await openApp('/home?as=omar_lee');
  await tab(page, 'Payments').click();
  await tap(page.getByTestId('paymentTermsDialogCloseButton'));
  await expect(page.getByTestId('billPayTermsDialogContinueButton')).toBeHidden();
  await expect(home(page)).toBeVisible();

  await tab(page, 'Payments').click();
  await tap(page.getByTestId('billPayTermsDialogContinueButton'));
  const error = page.getByTestId('billPayTermsDialogCheckboxError');
  await expect(error).toBeFocused();
  const box = page.getByTestId('paymentTermsDialogCheckBox');
  await tap(box);
  await tap(box);
  await expect(box).not.toBeChecked();
  await expect(error).toBeHidden();
  await tap(box);
  await tap(page.getByTestId('billPayTermsDialogContinueButton'));
  await expect(heading(page, 'Choose Amount')).toBeVisible();
});
