import type { Page } from '@playwright/test';
import { heading } from './pages';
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

test('an address in another country begins anew, at its street', async ({ openApp, page }) => {
  await openApp(`${profile}/edit-address?as=jane_roe`);
  await expect(field(page, 'editAddressLine1')).toHaveValue('12 Harbor Street');
  await choose(page, 'editAddressCountryDropdownList', /Canada/);
  await expect(field(page, 'editAddressLine1')).toHaveValue('');
  await expect(page.getByText('Province', { exact: true })).toBeVisible();
  await expect(page.getByText('Postal code', { exact: true })).toBeVisible();
  await page.getByTestId('editAddressSaveButton').click();

  await expect(page.getByText(/^Please (enter|select) your|^Please enter the name of your city/)).toHaveCount(4);
  await expect(field(page, 'editAddressLine1')).toBeFocused();
});
