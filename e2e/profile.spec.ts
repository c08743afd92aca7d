import type { Page } from '@playwright/test';
import { heading, tap } from './pages';
import { expect, test } from './test';

const profile = '/settings/profile';
const row = (page: Page, name: string) => page.getByTestId(`settingsProfile${name}`);
const field = (page: Page, testID: string) => page.getByTestId(testID).getByRole('textbox');

async function choose(page: Page, selector: string, option: RegExp) {
  await page
    .getByTestId(selector)
    .getByRole('button', { name: /Drop Down/ })
    .click();
  await page.getByRole('radio', { name: option }).click();
}

test('a new name is saved, unless the account is too new for that', async ({ openApp, page }) => {
  await openApp(`${profile}?as=omar_lee`);
  await row(page, 'Name').click();
  await expect(page.getByText("You can't update your last name.")).toBeVisible();

  await openApp(`${profile}?as=jane_roe`);
  await row(page, 'Name').click();
  await field(page, 'editNameFirstNameField').fill('Janet');
  await choose(page, 'editNameChangeReasonDropdown', /Misspelling/);
  await page.getByTestId('editNameUpdateUserNameCTA').click();
  await page.getByTestId('nameChangeButtonKey').click();

  await expect(page.getByText('We saved your name change.')).toBeVisible();
  await expect(row(page, 'Name')).toContainText('Janet Roe');
});

test('a new mobile number counts when its code has been typed', async ({ openApp, page, sandbox }) => {
  const body = { accountSettings: { isMobileProfilePromptEnabled: true } };
  // The page asks again when it opens.
  await sandbox.answer({ path: '/api/ac/v1/account/shared-data', body, times: 2 });
  await openApp(`${profile}/edit-phone-number?as=jane_roe`);
  const bannerLink = page.getByRole('link', { name: 'Confirm your mobile number' });
  await expect(bannerLink).toBeVisible();
  await field(page, 'mobilePhoneField').fill('2075550142');
  await tap(page.getByTestId('editPhoneNumbersNextButton'));
  await expect(heading(page, 'Check your mobile phone')).toBeVisible();
  await expect(bannerLink).toBeHidden();

  const code = page.getByTestId('uniqueIDCodeFieldKey');
  await code.fill('111111');
  await tap(page.getByTestId('editEmailNextKey'));
  await expect(page.getByText('You entered an invalid code. Please check your code and try again.')).toBeVisible();
  await code.fill('123456');
  await tap(page.getByTestId('editEmailNextKey'));

  await expect(page.getByText(/^Your mobile number (has been updated|is confirmed)\.$/)).toBeVisible();
  await expect(row(page, 'Phone')).toContainText('207-555-0142');
});

test('a new mobile number does not count when its code was not typed, whichever way leads out', async ({
  openApp,
  page,
}) => {
  await openApp(`${profile}?as=jane_roe`);
  await row(page, 'Phone').click();
  await field(page, 'mobilePhoneField').fill('2075550142');
  await tap(page.getByTestId('editPhoneNumbersNextButton'));
  await expect(heading(page, 'Check your mobile phone')).toBeVisible();
  await page.getByTestId('bottomNavigationMoreButton').click();

  await page.getByRole('button', { name: 'Continue to review alerts' }).click();
  await expect(page.getByText('207-555-0142')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Confirm your phone number.' })).toBeVisible();
});

test('a mobile number that was changed elsewhere comes into view before it is sent', async ({
  openApp,
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openApp(`${profile}?as=jane_roe`);
  await expect(row(page, 'Phone')).toContainText('207-555-1234');
  const body = { phones: [{ type: 'MOBILE', number: '2075550199' }] };
  await sandbox.answer({ path: '/api/ac/v1/account/shared-data', body });
  let answer = () => {};
  const isTapped = new Promise<void>(resolve => (answer = resolve));
  await page.route('**/account/shared-data', route => isTapped.then(() => route.continue()));
  await row(page, 'Phone').click();
  await field(page, 'workPhoneField').fill('3125550188');
  await tap(page.getByTestId('editPhoneNumbersNextButton'));
  answer();

  await expect(field(page, 'mobilePhoneField')).toHaveValue('207-555-0199');
  await expect(field(page, 'mobilePhoneField')).toBeInViewport();
  await expect(page.getByRole('log')).toHaveText('Mobile phone 2 0 7, 5 5 5, 0 1 9 9');
  expect(await sandbox.received('/api/ac/v1/profile/phonewithconfirmation')).toEqual([]);
});

test('a new e-mail address counts when its link has been followed', async ({ openApp, page }) => {
  await openApp(`${profile}/edit-email?as=omar_lee`);
  const bannerLink = page.getByRole('link', { name: 'Send me a link' });
  await expect(bannerLink).toBeVisible();
  await field(page, 'editEmailNewEmail').fill('omar@mail.example');
  await field(page, 'editEmailVerifyEmail').fill('omar@mail.example');
  await tap(page.getByTestId('editEmailNextKey'));
  await expect(heading(page, 'Check your email')).toBeVisible();
  await expect(bannerLink).toBeHidden();

  await tap(page.getByTestId('editEmailNextKey'));
  const sheet = page.getByRole('dialog', { name: 'Check your current email.' });
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await expect(sheet).toBeHidden();
  await tap(page.getByTestId('editEmailNextKey'));

  await expect(page.getByText('Your email address was successfully changed')).toBeVisible();
  await expect(row(page, 'Email')).toContainText('omar@mail.example');
});

test('a banner that asks for the e-mail address sends a link', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=omar_lee');
  await page.getByRole('link', { name: 'Send me a link' }).press('Enter');

  await expect(heading(page, 'Check your email')).toBeVisible();
  await expect
    .poll(() => sandbox.received('/api/ac/v1/profile/generate-email-or-phone-token'))
    .toMatchObject([{ body: { type: 'email' } }]);
  await page.getByTestId('actionBack').click();
  await expect(page.getByTestId('secureHomePage')).toBeVisible();
});

test('an address in another country begins anew, at its street', async ({ openApp, page }) => {
  await openApp(`${profile}/edit-address?as=jane_roe`);
  await expect(field(page, 'editAddressLine1')).toHaveValue('27 Elm Street');
  await choose(page, 'editAddressCountryDropdownList', /Canada/);
  await expect(field(page, 'editAddressLine1')).toHaveValue('');
  await expect(page.getByText('Province', { exact: true })).toBeVisible();
  await expect(page.getByText('Postal code', { exact: true })).toBeVisible();
  await page.getByTestId('editAddressSaveButton').click();

  await expect(page.getByText(/^Please (enter|select) your|^Please enter the name of your city/)).toHaveCount(4);
  await expect(field(page, 'editAddressLine1')).toBeFocused();
});

test('what could not be sent stays typed, and goes once with the next tap', async ({ openApp, page, sandbox }) => {
  const path = '/api/ac/v1/profile/income';
  await openApp(`${profile}?as=jane_roe`);
  await row(page, 'Income').click();
  const income = field(page, 'IncomeTextField');
  const submit = page.getByTestId('updateIncomeButtonKey');
  await income.pressSequentially('85000');
  for (const status of [500, 0]) {
    await sandbox.answer({ path, status });
    await submit.click();
    await page.getByTestId('appErrorDialog').getByRole('button').click();
    await expect(income).toHaveValue('$85,000');
  }
  // Slowly, but as usual.
  await sandbox.answer({ path, delayMs: 300 });
  const failedCount = (await sandbox.received(path)).length;
  await submit.dblclick();

  await expect(page.getByText('You have successfully updated your annual income.')).toBeVisible();
  const sent = await sandbox.received(path);
  expect(sent.slice(failedCount).map(({ body }) => body)).toEqual([{ income: 85000 }]);
});
