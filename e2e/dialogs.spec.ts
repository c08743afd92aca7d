import { holdRequests } from './pages';
import { expect, test } from './test';

const address = '/api/ac/v1/gallery/address';

test.beforeEach(async ({ openApp, page }) => {
  await openApp('/gallery?as=jane_roe');
  await page.getByRole('link', { name: 'form', exact: true }).click();
  await page.getByRole('textbox', { name: 'Street' }).fill('12 Harbor Road');
});

test('a form is sent once, however often somebody taps while the bank takes its time', async ({ page, sandbox }) => {
  await sandbox.answer({ path: address, body: {} });
  const letThrough = await holdRequests(page, address);
  const save = await page.getByRole('button', { name: 'Save' }).boundingBox();
  const tapSave = () => page.mouse.click(save!.x + 20, save!.y + 20);

  await tapSave();
  await expect(page.getByRole('progressbar', { name: 'Loader loading' })).toBeVisible();
  for (let tap = 0; tap < 3; tap += 1) await tapSave();
  await page.goBack();
  letThrough();

  await expect(page.getByText('Your address is saved.')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  expect(await sandbox.received(address)).toHaveLength(1);
});

test('a failure is felt, says what happened, and keeps what was typed', async ({ page, sandbox }) => {
  await sandbox.answer({ path: address, status: 500 });
  const vibrations: unknown[] = [];
  await page.exposeFunction('feel', (pattern: unknown) => vibrations.push(pattern));
  await page.evaluate(() => Object.assign(navigator, { vibrate: Reflect.get(globalThis, 'feel') }));

  await page.getByRole('button', { name: 'Save' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toHaveCount(1);
  await expect(dialog).toContainText("We're experiencing a technical issue.");
  await expect(dialog).toHaveAccessibleName(/We're experiencing a technical issue/);
  expect(vibrations.at(-1)).toEqual([60]);

  await page.getByRole('button', { name: 'Close the alert' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('textbox', { name: 'Street' })).toHaveValue('12 Harbor Road');
});

test('a form that is refused leads to its first field that is wrong', async ({ page, sandbox }) => {
  const street = page.getByTestId('textFormFieldKey').first();
  const state = page.getByRole('button', { name: /Drop Down, State/ });
  const save = page.getByRole('button', { name: 'Save' });
  await street.fill('');
  await state.click();
  await page.getByRole('radio', { name: 'Hawaii' }).click();

  await save.click();
  await expect(street).toBeFocused();
  await expect(street).toHaveAccessibleName('This is an error message. Please enter your street. Street is required');
  await page.keyboard.type('12 Harbor Road');
  await save.click();
  await expect(state).toBeFocused();
  expect(await sandbox.received(address)).toEqual([]);
});

test('a half-filled form is left only by those who mean it', async ({ page }) => {
  const question = page.getByRole('dialog', { name: 'Are you sure you want to leave this page?' });

  await page.goBack();
  await question.getByRole('button', { name: 'Stay on page' }).click();
  await expect(question).toBeHidden();
  await expect(page.getByRole('textbox', { name: 'Street' })).toHaveValue('12 Harbor Road');

  await page.getByRole('button', { name: 'Return to previous screen' }).click();
  await question.getByRole('button', { name: 'Leave' }).click();
  await expect(page.getByText('Component gallery')).toBeVisible();
});

test('log-out takes down everything that lies above the pages', async ({ openApp, page }) => {
  await openApp('/gallery?part=dialogs&as=jane_roe');
  const sheet = page.getByText('Sure you want to leave?');
  const loader = page.getByRole('progressbar');

  await page.getByRole('button', { name: 'Log out below a dialog' }).click();
  for (const overlay of [sheet, loader]) await expect(overlay).toBeVisible();
  for (const overlay of [sheet, loader]) await expect(overlay).toBeHidden();

  await page.getByRole('button', { name: 'redeemLeave' }).click();
  await expect(sheet).toBeVisible();
});

test('a tab asks, too, before it takes a filled form away', async ({ openApp, page }) => {
  await openApp('/home/gallery?part=form&as=jane_roe');
  await page.getByRole('textbox', { name: 'Street' }).fill('12 Harbor Road');

  await page.getByTestId('bottomNavigationPaymentsButton').click();
  await page.getByRole('button', { name: 'Stay on page' }).click();
  await expect(page.getByRole('textbox', { name: 'Street' })).toHaveValue('12 Harbor Road');

  await page.getByTestId('bottomNavigationPaymentsButton').click();
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  await expect(page).toHaveURL(/\/payment\?/);
});
