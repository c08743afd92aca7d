import type { Page } from '@playwright/test';
import { heading, tap } from './pages';
import { expect, type Sandbox, test } from './test';

const path = '/api/ac/v1/account/authbuyer';
const list = '/settings/authorized-buyers';

const addButton = (page: Page) => page.getByTestId('authBuyerAddButton');
const continueButton = (page: Page) => page.getByTestId('authBuyerContinue');
const requests = async (sandbox: Sandbox) => (await sandbox.received(path)).map(({ body }) => body);

async function fillIn(page: Page) {
  await page.getByTestId('authBuyerFirstName').fill('Ann');
  await page.getByTestId('authBuyerLastName').fill('Lee');
  await page.getByTestId('authBuyerDateOfBirth').fill('03/31/1990');
  await tap(page.getByRole('button', { name: /Select your relationship/ }));
  await page.getByRole('radio', { name: 'Spouse' }).click();
}

test('somebody new can buy on the account, and gets one card', async ({ openApp, page, sandbox }) => {
  await openApp(`${list}?as=jane_roe`);
  await expect(page.getByText('Paul Roe')).toBeVisible();
  await tap(addButton(page));
  await tap(continueButton(page));
  await expect(page.getByText('Please enter first name and try again.')).toBeVisible();
  await expect(page.getByTestId('authBuyerFirstName')).toBeFocused();

  await fillIn(page);
  await continueButton(page).dblclick();
  await expect(page.getByText('Congratulations!')).toBeVisible();
  expect(await requests(sandbox)).toMatchObject([
    { name: { firstName: 'Ann', lastName: 'Lee' }, relationship: 'SP', dateOfBirth: '1990-03-31' },
  ]);

  await tap(page.getByTestId('authBuyerDoneButton'));
  await expect(page.getByText('Paul Roe')).toBeVisible();
  await expect(page.getByText('Ann Lee')).toBeVisible();
});

test('the fourth buyer is the last', async ({ openApp, page, sandbox }) => {
  const listBuyers = (...names: string[]) =>
    sandbox.answer({
      path: '/api/ac/v1/profile',
      body: { authBuyer: { authBuyers: names.map(firstName => ({ firstName, lastName: 'Roe' })) } },
    });
  await listBuyers('Paul', 'Mia', 'Tom');
  await openApp(`${list}?as=jane_roe`);
  await tap(addButton(page));
  await fillIn(page);
  await listBuyers('Paul', 'Mia', 'Tom', 'Ann');
  await tap(continueButton(page));
  await expect(page.getByText('Congratulations!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add another buyer' })).toHaveCount(0);

  await tap(page.getByTestId('authBuyerDoneButton'));
  await expect(page.getByText('Ann Roe')).toBeVisible();
  await expect(addButton(page)).toHaveCount(0);

  // Somebody is removed by phone.
  await listBuyers('Paul', 'Mia', 'Tom');
  await page.goBack();
  await tap(page.getByRole('button', { name: 'Select to add Authorized buyers' }));
  await expect(addButton(page)).toBeVisible();
});

test('nobody is told that there are no buyers when the bank does not say so', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: '/api/ac/v1/profile', status: 500, times: 1 });
  await openApp(`${list}?as=jane_roe`);
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();
  await expect(page.getByText('You don’t have any authorized buyers')).toHaveCount(0);
  await tap(tryAgain);
  await expect(page.getByText('Paul Roe')).toBeVisible();
});

test('an account that is too new has no buyers yet', async ({ openApp, page }) => {
  await openApp(`${list}?as=omar_lee`);
  await tap(addButton(page));
  await expect(heading(page, 'You can’t add an authorized buyer right now')).toBeVisible();
});

test('a request that was not answered is not sent again', async ({ openApp, page, sandbox }) => {
  await openApp(`${list}/add?as=jane_roe`);
  await fillIn(page);
  await sandbox.answer({ method: 'POST', path, status: 504, times: 1 });
  await tap(continueButton(page));
  await expect(page.getByText('We don’t know yet whether your request was received.')).toBeVisible();
  await expect(page.getByText('Paul Roe')).toBeVisible();
  expect(await requests(sandbox)).toHaveLength(1);
});

test('whoever proves who they are adds the buyer that they typed', async ({ openApp, page, sandbox }) => {
  await openApp(`${list}/add?as=sam_code`);
  await fillIn(page);
  await tap(continueButton(page));
  await tap(page.getByRole('button', { name: 'Send verification link' }));
  await expect(heading(page, 'Did you get a text from us?')).toBeVisible();
  await sandbox.followStepUpLink('GREEN');
  await expect(page.getByText('Congratulations!')).toBeVisible();
});
