import { expect, type Locator, type Page } from '@playwright/test';
import { sandboxPassword } from '../sandbox/cardholders';
import type { OpenApp } from './test';

// What several journeys look for and do.

export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });

export const home = (page: Page) => page.getByTestId('secureHomePage');

export const usernameField = (page: Page) => page.getByTestId('loginUsernameTextField');
export const passwordField = (page: Page) => page.getByTestId('loginPasswordTextField');
export const logInButton = (page: Page) => page.getByTestId('loginSubmitButton');

export async function signIn(page: Page, userName: string, password = sandboxPassword) {
  await usernameField(page).fill(userName);
  await passwordField(page).fill(password);
  await logInButton(page).click();
}

export const rosa = { card: '4111111111112210', zip: '02139' };

export const cardField = (page: Page) => page.getByTestId('creditCardAccountNumberTextField');

/** Looks for the account of somebody without online access; without `who` nothing is filled in. */
export async function signUp(page: Page, openApp: OpenApp, who?: typeof rosa) {
  await openApp('/?as=nobody');
  await page.getByText('Set up online access', { exact: true }).click();
  if (who) {
    await cardField(page).fill(who.card);
    await page.getByTestId('txtZipKey').fill(who.zip);
    await page.getByTestId('txtIdKey').fill('6789');
  }
  await tap(page.getByTestId('findMyAccountContinueButton'));
}

export async function register(page: Page, userName: string, password = 'Sunny-Day2024') {
  await page.getByTestId('registrationUsernameInput').fill(userName);
  await page.keyboard.press('Enter');
  await page.getByTestId('registrationPasswordInput').fill(password);
  await page.keyboard.press('Enter');
  await page.getByTestId('updateEmailKey').fill('rosa@mail.example');
  await page.getByTestId('userPhoneKey').click();
  // Who gives a number agrees to be called, and reads so once.
  await page.getByRole('button', { name: 'Close additional info about the contact agreement' }).press('Enter');
  await page.getByTestId('userPhoneKey').fill('5550107788');
  await tap(page.getByTestId('registrationButton'));
}

/** Keeps what the bank is sent at an address on its way until the journey lets it through. */
export async function holdRequests(page: Page, path: string): Promise<() => void> {
  let letThrough = () => {};
  const isFree = new Promise<void>(resolve => (letThrough = resolve));
  await page.route(
    ({ pathname }) => pathname.endsWith(path),
    async route => {
      await isFree;
      await route.continue();
    },
  );
  return letThrough;
}

/**
 * Lets time leap until `check` passes. Let that wait for a second: a leap ends the time limit of whatever is on its way,
 * and the bank and the phone's storage answer in real time.
 */
export const leapUntil = (page: Page, check: () => Promise<void>) =>
  expect(async () => {
    await page.clock.fastForward(15_000);
    await check();
  }).toPass();

/** Loads a page or list anew, as a finger does. */
export async function pullDown(page: Page) {
  await page.mouse.move(180, 200);
  await page.mouse.down();
  await page.mouse.move(180, 420, { steps: 5 });
  await page.mouse.up();
}

/** Not a click: while a page or sheet comes in, its buttons would move away under the mouse. */
export async function tap(button: Locator) {
  // What lies below a sheet that is still going cannot be reached.
  await expect(async () => {
    await button.focus({ timeout: 1000 });
    await expect(button).toBeFocused({ timeout: 100 });
  }).toPass();
  await button.press('Enter');
}

/** By keys, as people do: `fill` would take away first what the field holds. */
export async function typeAnew(field: Locator, text: string) {
  await field.click();
  await field.page().keyboard.type(text);
}

/** What choosing cards leaves on the phone: `page.addInitScript(saveCards, ['harborhome'])`. */
export function saveCards(ids: string[]) {
  if (localStorage.getItem('brand\\clientNames')) return;
  const brands = ids.map(id => ({
    brandId: id,
    isSelected: true,
    supportedCards: [
      { accessibilityText: id, isSelected: true, signInUrl: `https://c.dravocapital.example/ac/${id}/login` },
    ],
  }));
  localStorage.setItem('brand\\clientNames', JSON.stringify(brands));
  localStorage.setItem('brand\\brand', JSON.stringify(ids[0]));
  localStorage.setItem('brand\\publicSiteName', JSON.stringify(ids[0]));
}
