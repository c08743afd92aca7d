import type { Page } from '@playwright/test';
import { sandboxPassword } from '../sandbox/cardholders';
import { holdRequests, home, logInButton, signIn, tap, usernameField } from './pages';
import { expect, test } from './test';

const credentials = '/settings/edit-username-and-password';
const newPassword = 'Sunny-Day2024';

const field = (page: Page, testID: string) => page.getByTestId(testID).getByRole('textbox');

const closeDialog = (page: Page) => page.getByRole('button', { name: 'Close the alert' }).click();

async function signOut(page: Page) {
  await page.getByTestId('bottomNavigationMoreButton').click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(logInButton(page)).toBeVisible();
}

async function openFromMenu(page: Page, row: 'editUsernameProfile' | 'editPasswordProfile') {
  await page.getByTestId('bottomNavigationMoreButton').click();
  await page.getByTestId('settingUsernamePasswordCTA').click();
  await page.getByTestId(row).click();
}

async function changeUsername(page: Page, name: string) {
  await field(page, 'editUsername').fill(name);
  await page.getByTestId('editUsernameSaveButton').click();
}

async function changePassword(page: Page, current: string, next = newPassword) {
  await field(page, 'editPasswordCurrentPassword').fill(current);
  await field(page, 'editPasswordNewPassword').fill(next);
  await field(page, 'editPasswordVerifyPassword').fill(next);
  await page.getByTestId('editPasswordSaveButton').click();
}

test('a new user name takes the place of the remembered one', async ({ openApp, page }) => {
  await openApp('/?as=nobody');
  await page.getByTestId('loginRememberUsername').click();
  await signIn(page, 'jane_roe');
  await openFromMenu(page, 'editUsernameProfile');

  await changeUsername(page, 'omar_lee');
  const dialog = page.getByTestId('appErrorDialog');
  await expect(dialog).toContainText('Username is not available. Please choose a different username.');
  await closeDialog(page);
  await changeUsername(page, 'Janet_Roe1');
  await expect(page.getByText('Your username has been updated.')).toBeVisible();
  await expect(page.getByTestId('editUsernameProfile')).toContainText('janet_roe1');

  await signOut(page);
  await expect(usernameField(page)).toHaveValue('janet_roe1');
  await signIn(page, 'janet_roe1');
  await expect(home(page)).toBeVisible();
});

test('only a new password signs in', async ({ openApp, page, sandbox }) => {
  await openApp(`${credentials}/edit-password?as=jane_roe`);
  await changePassword(page, sandboxPassword, sandboxPassword);
  await closeDialog(page);
  await changePassword(page, sandboxPassword, 'Sunny Day2024!');
  await expect(page.getByText('Your new password does not meet the requirements. Please try again.')).toBeVisible();
  await changePassword(page, sandboxPassword);
  await expect(page.getByText('Your password has been updated.')).toBeVisible();
  expect(await sandbox.received('/idp/myaccount/password/change-password')).toHaveLength(1);

  await signOut(page);
  await signIn(page, 'jane_roe');
  await closeDialog(page);
  await signIn(page, 'jane_roe', newPassword);
  await expect(home(page)).toBeVisible();
});

test('a password can be changed before the profile is there, which takes nothing away when it comes', async ({
  openApp,
  page,
}) => {
  const letThrough = await holdRequests(page, '/ac/v1/profile');
  await openApp(`${credentials}?as=jane_roe`);
  await page.getByTestId('editPasswordProfile').click();
  const current = field(page, 'editPasswordCurrentPassword');
  await current.fill(sandboxPassword);
  letThrough();
  await expect(page.getByText('You last updated your password on')).toBeVisible();
  await expect(current).toBeFocused();
  await expect(current).toHaveValue(sandboxPassword);

  await changePassword(page, sandboxPassword);
  await expect(page.getByText('Your password has been updated.')).toBeVisible();
});

test('a new user name and a new password count, though the bank’s answers to them get lost', async ({
  openApp,
  page,
}) => {
  await page.route(/\/(credentials\/username|change-password)$/, async route => {
    await route.fetch();
    await route.abort();
  });
  await openApp('/?as=nobody');
  await page.getByTestId('loginRememberUsername').click();
  await signIn(page, 'jane_roe');
  await openFromMenu(page, 'editUsernameProfile');
  await changeUsername(page, 'Janet_Roe1');
  await expect(page.getByText('Your username has been updated.')).toBeVisible();
  await page.getByTestId('editPasswordProfile').click();
  await changePassword(page, sandboxPassword);
  await expect(page.getByText('Your password has been updated.')).toBeVisible();

  await signOut(page);
  await expect(usernameField(page)).toHaveValue('janet_roe1');
  await signIn(page, 'janet_roe1', newPassword);
  await expect(home(page)).toBeVisible();
});

test('who does not know the password three times is signed out', async ({ openApp, page }) => {
  await openApp(`${credentials}/edit-password?as=jane_roe`);
  const error = page.getByText("That doesn't match your password.");
  for (const guess of ['first', 'second']) {
    await changePassword(page, guess);
    await expect(error).toBeVisible();
    await expect(field(page, 'editPasswordCurrentPassword')).toBeFocused();
  }
  // The count outlives the page.
  await page.getByTestId('editPasswordCancelButton').click();
  await page.getByTestId('editPasswordProfile').click();
  await changePassword(page, 'third');

  await expect(page.getByText('Sorry, that’s too many incorrect password attempts.')).toBeVisible();
  await expect(logInButton(page)).toBeVisible();
});

test('who signs in by face is asked to set that up anew', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: '/__sandbox/native/native.biometricKinds', body: { result: ['face'] } });
  const offer = page.getByRole('dialog', { name: /Enable Biometric Authentication/ });
  const enable = offer.getByRole('button', { name: 'Select to enable Biometric' });
  await openApp('/?as=nobody');
  await signIn(page, 'jane_roe');
  await tap(enable);
  await expect(offer).toBeHidden();

  await openFromMenu(page, 'editPasswordProfile');
  await changePassword(page, sandboxPassword);
  await expect(offer).toContainText('you have to re-enable it after changing your password.');
  await expect(home(page)).toBeVisible();
  await tap(enable);
  await expect(offer).toBeHidden();
});
