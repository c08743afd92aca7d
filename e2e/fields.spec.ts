import type { Locator } from '@playwright/test';
import { expect, test } from './test';

test.beforeEach(async ({ openApp }) => openApp('/gallery?part=fields'));

test('a phone number keeps every digit and the caret, however fast it is typed', async ({ page }) => {
  const phone = page.getByTestId('mobilePhoneField').getByRole('textbox');

  await phone.press('End');
  await phone.press('Backspace');
  await phone.press('8');
  await expect(phone).toHaveValue('555-123-4568');

  for (const delay of [0, 15, 120]) {
    await phone.fill('');
    await phone.pressSequentially('8005550142', { delay });
    await expect(phone).toHaveValue('800-555-0142');

    await placeCaret(phone, 5);
    await phone.press('Backspace');
    await phone.press('Backspace');
    await phone.pressSequentially('31', { delay });
    await expect(phone).toHaveValue('803-155-0142');
    expect(await caretOf(phone)).toBe(5);
  }
});

const caretOf = (field: Locator) => field.evaluate((input: HTMLInputElement) => input.selectionEnd);

const placeCaret = (field: Locator, position: number) =>
  field.evaluate((input: HTMLInputElement, at) => input.setSelectionRange(at, at), position);
