import { expect, type Locator, type Page } from '@playwright/test';
import { sandboxPassword } from '../sandbox/cardholders';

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
