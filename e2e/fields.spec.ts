import type { Locator, Page } from '@playwright/test';
import { expect, test } from './test';

const speedsInMs = [0, 15, 120];

test('a phone number keeps every digit and the caret, however fast it is typed', async ({ openApp, page }) => {
  await openApp('/gallery?part=fields');
  const phone = page.getByTestId('mobilePhoneField').getByRole('textbox');

  await phone.press('End');
  await phone.press('Backspace');
  await phone.press('8');
  await expect(phone).toHaveValue('555-123-4568');

  for (const delay of speedsInMs) {
    await phone.fill('');
    await phone.pressSequentially('8005550142', { delay });
    await expect(phone).toHaveValue('800-555-0142');

    await placeCaret(phone, '800-5'.length);
    await phone.press('Backspace');
    await phone.press('Backspace');
    await phone.pressSequentially('31', { delay });
    await expect(phone).toHaveValue('803-155-0142');
    expect(await caretOf(phone)).toBe('803-1'.length);
  }

  for (const pasted of ['(555) 123-4567', '1-555-123-4567']) {
    await phone.selectText();
    await page.keyboard.insertText(pasted);
    await expect(phone).toHaveValue('555-123-4567');
  }
});

test('an amount begins with a "$" that is gone when nothing was typed', async ({ openApp, page }) => {
  await openApp('/gallery?part=fields');
  const amount = page.getByTestId('emptyAmount');

  await amount.focus();
  await expect(amount).toHaveValue('$');
  await amount.blur();
  await expect(amount).toHaveValue('');

  for (const delay of speedsInMs) {
    await amount.fill('');
    await amount.pressSequentially('12500', { delay });
    await amount.press('Backspace');
    await amount.blur();
    await expect(amount).toHaveValue('$1,250');
  }
});

test('the first key takes the place of an old amount, on a busy page, too', async ({ openApp, page }) => {
  await openApp('/gallery?part=fields');
  const amount = page.getByTestId('emptyAmount');
  await amount.pressSequentially('125');
  await amount.blur();
  await amount.evaluate(field =>
    field.addEventListener('focus', () => {
      console.log('busy');
      const end = Date.now() + 600;
      while (Date.now() < end);
    }),
  );
  const isBusy = page.waitForEvent('console', message => message.text() === 'busy');
  await Promise.all([amount.click(), isBusy.then(() => page.keyboard.type('300'))]);
  await expect(amount).toHaveValue('$300');
});

test('a field that is wrong says so first, until it is changed, and a tap on its label reaches it', async ({
  openApp,
  page,
}) => {
  await openApp('/gallery?part=fields');

  const zipCode = page.getByRole('textbox', {
    name: 'This is an error message. Please enter a valid 5 digit ZIP code.',
  });
  await page.getByText('ZIP Code').first().click();
  await expect(zipCode.first()).toBeFocused();
  await page.keyboard.press('End');
  await page.keyboard.type('1');

  await expect(page.getByRole('textbox', { name: 'ZIP Code [1, 0, 0, 0, 1]' })).toBeVisible();
});

test('a password is shown and hidden without losing the place', async ({ openApp, page }) => {
  await openApp('/gallery?part=fields');
  const password = page.getByTestId('newPassword').getByRole('textbox');

  await password.pressSequentially('Sandbox-2024');
  await expect(password).toHaveAccessibleName('New Password 12 Characters');
  await placeCaret(password, 'Sandbox'.length);
  await page
    .getByTestId('newPassword')
    .getByRole('button', { name: /^Show the characters/ })
    .click();
  await expect(password).toBeFocused();
  await page.keyboard.type('!');

  await expect(password).toHaveAccessibleName('New Password Sandbox!-2024');
});

test('the return key leads from field to field, and sends the form from the last', async ({ openApp, page }) => {
  await openApp('/home/gallery?part=form&as=jane_roe');
  await page.getByRole('textbox', { name: 'Street' }).focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('textbox', { name: 'Moving day' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('textbox', { name: 'Mobile Number' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('textbox', { name: 'Please enter your street.' })).toBeFocused();
});

test('the rules of a password follow the typing, and back closes them instead of the page', async ({
  openApp,
  page,
}) => {
  await openApp('/gallery?part=requirements');
  const rules = page.getByRole('list', { name: 'List of 6 items' });
  const met = rules.getByTestId('userInputValidIcon');
  const missed = rules.getByTestId('userInputInvalidIcon');

  await page.getByRole('textbox', { name: /^Username/ }).fill('jane_roe');
  await page.keyboard.press('Enter');
  const password = page.getByRole('textbox', { name: /^Password/ });
  await password.click();
  await expect(rules).toBeVisible();
  await expect(met.or(missed)).toHaveCount(0);
  await page.keyboard.type('Jane_Roe-4');
  await expect(met).toHaveCount(3);
  await expect(missed).toHaveCount(2);

  await page.goBack();
  await expect(rules).toBeHidden();
  await expect(password).toBeVisible();
});

test('"Done" closes a number keyboard and is there again in the next field, which nothing covers', async ({
  openApp,
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openApp('/gallery');
  await page.getByRole('link', { name: 'form', exact: true }).click();
  const done = page.getByTestId('tapToClose');
  const last = page.getByRole('textbox', { name: 'Mobile Number' });

  await page.getByRole('textbox', { name: 'Moving day' }).click();
  // It would lie on the tabs of whoever types on a computer.
  await expect(done).toBeHidden();
  await openKeyboard(page, 500);
  await done.click();
  await expect(done).toBeHidden();

  await last.click();
  await expect.poll(async () => bottomOf(done)).toBeLessThanOrEqual(500);
  await expect.poll(async () => bottomOf(last)).toBeLessThan(await topOf(done));

  await page.goBack();
  await expect(done).toBeHidden();
});

const caretOf = (field: Locator) => field.evaluate((input: HTMLInputElement) => input.selectionEnd);

const placeCaret = (field: Locator, position: number) =>
  field.evaluate((input: HTMLInputElement, at) => input.setSelectionRange(at, at), position);

const topOf = async (view: Locator) => (await view.boundingBox())?.y ?? Number.NaN;

const bottomOf = (view: Locator) => view.evaluate(element => element.getBoundingClientRect().bottom);

/** Leaves as much of the screen as a phone's keyboard does. */
const openKeyboard = (page: Page, top: number) =>
  page.evaluate(height => {
    const viewport = window.visualViewport;
    if (!viewport) return;
    Object.defineProperty(viewport, 'height', { value: height });
    viewport.dispatchEvent(new Event('resize'));
  }, top);
