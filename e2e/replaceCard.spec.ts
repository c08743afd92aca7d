import type { Page } from '@playwright/test';
import { heading, saveCards, tap } from './pages';
import { expect, test } from './test';

const path = '/api/ac/v1/card-services/replace-card';
const mainPage = '/settings/replace-card/replace-card-main';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const menuRow = (page: Page) => button(page, 'Replace card');
const orderButton = (page: Page) => page.getByTestId('replaceCardConfirmationContinueButton');

/** From the settings to what becomes of a lost card. */
async function tellOfLoss(page: Page, holder?: string) {
  await menuRow(page).click();
  if (holder) {
    await button(page, /Select to choose a card/).click();
    await page.getByRole('radio', { name: holder }).click();
  }
  await page.getByRole('radio', { name: 'My card was lost or stolen' }).click();
}

/** From there to where only a last yes is missing. */
async function chooseLostCard(page: Page, holder?: string) {
  await tellOfLoss(page, holder);
  await page.getByTestId('replaceCardMainButton').click();
  await expect(page.getByText('Does everything look good?')).toBeVisible();
}

test("a buyer's lost card is replaced, and the new one can be followed", async ({ openApp, page }) => {
  await openApp('/settings?as=jane_roe');
  await chooseLostCard(page, 'Paul Roe');
  await tap(orderButton(page));
  await expect(heading(page, 'We received your new card request')).toBeVisible();

  await page.goBack();
  await menuRow(page).click();
  await expect(page.getByText('Your new card is on the way.')).toBeVisible();
  await expect(page.getByText('Tracking will be available soon')).toBeVisible();

  await button(page, 'Replace another card').click();
  await expect(page.getByRole('radio', { name: 'My card is damaged' })).toBeVisible();
  await button(page, /Select to choose a card/).click();
  await page.getByRole('radio', { name: 'Paul Roe' }).click();
  await expect(page.getByText('We’ve already received your request to replace this card.')).toBeVisible();
  await expect(page.getByTestId('replaceCardMainButton')).toHaveCount(0);
});

test("a buyer's card that may turn up is locked instead", async ({ openApp, page }) => {
  await openApp('/settings?as=jane_roe');
  await tellOfLoss(page, 'Paul Roe');
  await page.getByRole('link', { name: 'Lock Your Card' }).click();
  await button(page, 'Lock card').click();
  await expect(heading(page, "Paul's card is locked")).toBeVisible();
  await tap(page.getByTestId('cardLockedSuccessAlertContinueButton'));
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.goBack();
  await expect(page.getByText('Your card is already locked.')).toBeVisible();
});

test("a store's cards are replaced together", async ({ openApp, page }) => {
  await page.addInitScript(saveCards, ['harborhome']);
  await openApp('/settings?as=jane_roe');
  await menuRow(page).click();
  await expect(page.getByText('All cards associated with this account will be replaced.')).toBeVisible();
  await page.getByRole('radio', { name: 'My card is damaged' }).click();
  await page.getByTestId('replaceCardMainButton').click();
  await expect(page.getByText('You have 1 authorized buyer on your account.')).toBeVisible();
  await tap(orderButton(page));
  await tap(page.getByTestId('replaceCardSuccessDoneButton'));

  await menuRow(page).click();
  await expect(page.getByText('CARDS ON THE WAY (2)')).toBeVisible();
  await button(page, /^Paul Roe/).click();
  await expect(page.getByText('Your new cards are on the way.')).toBeVisible();
});

test('a card whose order was not answered is not ordered again', async ({ openApp, page, sandbox }) => {
  await openApp('/settings?as=jane_roe');
  await chooseLostCard(page);
  await sandbox.answer({ method: 'POST', path, status: 504, times: 1 });
  await tap(orderButton(page));
  const notice = page.getByRole('dialog');
  await expect(notice).toContainText('We don’t know yet whether your new card was ordered.');
  await tap(notice.getByRole('button'));
  await expect(menuRow(page)).toBeVisible();
  expect((await sandbox.received(path)).filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('whoever proves who they are gets the card that they asked for', async ({ openApp, page, sandbox }) => {
  await openApp('/settings?as=sam_code');
  await chooseLostCard(page);
  await tap(orderButton(page));
  await tap(button(page, 'Send verification link'));
  await expect(heading(page, 'Did you get a text from us?')).toBeVisible();
  await sandbox.followStepUpLink('GREEN');
  await expect(heading(page, 'We received your new card request')).toBeVisible();
});

test('who has to call the bank is told so until they go on', async ({ openApp, page }) => {
  await openApp('/settings?as=omar_lee');
  await menuRow(page).click();
  await expect(heading(page, 'Call us to continue')).toBeVisible();
  await page.getByTestId('settingHelpCTA').click();
  await expect(heading(page, 'Call us to continue')).toHaveCount(0);

  await openApp(`${mainPage}?as=omar_lee`);
  await expect(page.getByText('We need more information to help you.')).toBeVisible();
});
