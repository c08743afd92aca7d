import type { Page } from '@playwright/test';
import { heading, tap, usernameField } from './pages';
import { expect, type OpenApp, test } from './test';

const activation = '/api/ac/v1/card-activation';

const jane = { number: '4111111111114821', date: '1230', zipCode: '04101', id: '6789' };
const rosa = { ...jane, number: '4111111111112210', zipCode: '02139' };
const sam = { ...jane, number: '4111111111116402', zipCode: '98101' };

const beforeSignIn = {
  number: 'activateCardAccountNumberInput',
  date: 'activateCardExpirationDateInput',
  zipCode: 'activateCardZipCodeInput',
  id: 'activateCardSsnNumberInput',
  submit: 'activateCardContinueButton',
};
const inSettings = {
  number: 'credit_card_onChange_key',
  date: 'expiration_onChange_key',
  zipCode: 'zipCode_onChange_key',
  id: 'identification_onChange_key',
  submit: 'cardActivationContinueButton',
};

const ready = (page: Page) => page.getByRole('dialog', { name: 'Congratulations!' });
const wayOn = (page: Page) => page.getByTestId('activateCardSuccessDialogScreenLoginButton');
const activateAnother = (page: Page) => page.getByTestId('cardActivationSuccessPageSecondaryButton');
const errorDialog = (page: Page) => page.getByTestId('appErrorDialog');

async function openActivation(page: Page, openApp: OpenApp) {
  await openApp('/?as=nobody');
  await page.getByTestId('activateCardButton').click();
}

async function activate(page: Page, card: typeof jane, form = beforeSignIn) {
  for (const field of ['number', 'date', 'zipCode', 'id'] as const)
    await page.getByTestId(form[field]).fill(card[field]);
  await tap(page.getByTestId(form.submit));
}

test('a new card is ready before sign-in, and then that of the authorized buyer', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openActivation(page, openApp);
  await activate(page, jane);
  await expect(ready(page)).toContainText(/Jane Roe[!,] your card is (ready to use|activated)\./i);
  await expect(wayOn(page)).toHaveText('Log in');
  await tap(activateAnother(page));

  await expect(heading(page, 'Paul Roe')).toBeVisible();
  await page.getByRole('textbox', { name: 'Paul Roe' }).fill('7730');
  await tap(page.getByTestId('acaButtonActiveNowKey'));
  await expect(ready(page)).toContainText(/(Paul Roe's card is ready to use|complete for Paul Roe)\./);
  await tap(ready(page).getByRole('button', { name: 'Close' }));
  await expect(usernameField(page)).toBeVisible();

  const reported = (await sandbox.received()).filter(({ path }) => !path.startsWith(activation));
  expect(JSON.stringify(reported)).not.toMatch(/4111.?1111|6789"/);
});

test('whoever has no online access yet is led to it', async ({ openApp, page }) => {
  await openActivation(page, openApp);
  await activate(page, rosa);
  await expect(wayOn(page)).toHaveText('Sign up');
  await tap(wayOn(page));
  await expect(heading(page, 'Sign up')).toBeVisible();
});

test('payment protection can come along with the card', async ({ openApp, page }) => {
  await openActivation(page, openApp);
  await activate(page, { ...jane, number: '4111111111111177', zipCode: '60611' });
  await tap(page.getByRole('button', { name: 'Learn More' }));
  await page.getByTestId('accountVantelCheckBox').press('Space');
  await tap(page.getByTestId('accountVantelEnrollButton'));
  const enrolled = page.getByRole('dialog', { name: 'Activation successful' });
  await expect(enrolled).toContainText('Your card is ready to use');
  await expect(enrolled).toContainText('You are enrolled in Account Vantel Pro');
});

test('an empty form says what is missing and sends nothing; a scanned card is as good as a typed one', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openActivation(page, openApp);
  await tap(page.getByTestId(beforeSignIn.submit));
  const cardNumberError = page.getByText('Please enter your account number and try again.');
  const dateError = page.getByText('Please enter your expiration date and try again.');
  await expect(cardNumberError).toBeVisible();
  await expect(dateError).toBeVisible();
  await expect(page.getByText('Please enter your zip code and try again.')).toBeVisible();
  await expect(page.getByText('Please enter the last 4 of your SSN and try again.')).toBeVisible();
  await expect(page.getByTestId(beforeSignIn.number)).toBeFocused();
  expect(await sandbox.received(`${activation}/activatecard`)).toEqual([]);

  await page.getByTestId('caNumber_onActionButtonTap_key').click();
  await expect(page.getByTestId(beforeSignIn.number)).toHaveValue('4111 1111 1111 4821');
  await expect(page.getByTestId(beforeSignIn.date)).toHaveValue('12/30');
  await expect(cardNumberError).toBeHidden();
  await expect(dateError).toBeHidden();

  await page.getByTestId('caDropdown').getByRole('button').click();
  await page.getByRole('radio', { name: 'Social Insurance Number' }).click();
  await tap(page.getByTestId(beforeSignIn.submit));
  await expect(page.getByText('Please enter the last 4 of your SIN and try again.')).toBeVisible();
});

test('a refusal keeps what was typed, and so does whoever stays on the page', async ({ openApp, page }) => {
  await openActivation(page, openApp);
  await activate(page, { ...jane, zipCode: '04102' });
  await expect(errorDialog(page)).toContainText('Oops, something’s not right.');
  await expect(errorDialog(page)).toContainText('the information you entered does not match our records');
  await tap(errorDialog(page).getByRole('button'));

  const cancel = page.getByTestId('activateCardCancelButton');
  await tap(cancel);
  await tap(page.getByTestId('bottomSheetDialogSecondaryButtonKey'));
  await expect(page.getByTestId(beforeSignIn.number)).toHaveValue('4111 1111 1111 4821');
  await expect(page.getByTestId(beforeSignIn.id)).toHaveValue('6789');
  await tap(cancel);
  await tap(page.getByTestId('bottomSheetDialogPrimaryButton'));
  await expect(usernameField(page)).toBeVisible();
});

test('in the settings, too, buyers need the last digits of their cards', async ({ openApp, page }) => {
  await openApp('/settings/card-activation?as=jane_roe');
  // Firefox fills the saved password into a hidden field that has room for it.
  await expect(page.getByTestId(inSettings.date)).toHaveAttribute('maxlength', '11');
  await activate(page, jane, inSettings);
  await tap(activateAnother(page));
  const submit = page.getByTestId('additionalCardActivationActivateNowButton');
  const digits = page.getByRole('textbox', { name: 'Paul Roe' });
  const missing = page.getByText('Please enter last 4 digits of your card number and try again.');

  await tap(submit);
  await expect(missing).toBeVisible();
  await digits.fill('7731');
  await expect(missing).toBeHidden();
  await tap(submit);
  await expect(page.getByText('Invalid card number')).toBeVisible();
  await digits.fill('7730');
  await tap(submit);
  await tap(wayOn(page));
  await expect(heading(page, 'Activate')).toBeHidden();
  await expect(heading(page, 'Account settings').first()).toBeVisible();
});

test('somebody whom the bank does not know yet proves who they are, and the card is ready', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/settings/card-activation?as=sam_code');
  await activate(page, sam, inSettings);
  await tap(page.getByRole('button', { name: 'Send verification link' }));
  await expect(heading(page, 'Did you get a text from us?')).toBeVisible();
  await sandbox.followStepUpLink('GREEN');
  await expect(ready(page)).toContainText('Congratulations, Sam Code!');
});

test('before sign-in the bank cannot ask who it is: it refuses, and the form stays', async ({ openApp, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openActivation(page, openApp);
  await activate(page, sam);
  const refusal = page.getByRole('alert');
  await expect(refusal).toContainText('We were unable to complete this action.');
  await expect(refusal).toBeInViewport();
  await expect(page.getByTestId(beforeSignIn.number)).toHaveValue('4111 1111 1111 6402');
});
