import { expect, test } from './test';

test('a test build tells what it has reported, and prints it', async ({ openApp, page }) => {
  await openApp('/debug?as=jane_roe');
  await expect(page.getByText('Backend: sandbox')).toBeVisible();
  await page.getByRole('button', { name: 'MobileCore.trackState' }).click();
  await page.getByRole('tab', { name: 'Adobe Analytics' }).click();
  const entry = page.getByText(/^PageName:\s+Account Vantel$/);
  await expect(entry).toBeVisible();

  // The page to print goes when it is printed, which takes no time here.
  await page.evaluate(() => (HTMLIFrameElement.prototype.remove = () => {}));
  await page.getByRole('button', { name: 'Generate PDF' }).click();
  await expect(page.frameLocator('iframe').getByRole('cell', { name: 'PageName: Account Vantel' })).toBeAttached();

  await page.getByRole('button', { name: 'Clear Data' }).click();
  await expect(entry).toBeHidden();
  await page.getByRole('tab', { name: 'Dynatrace' }).click();
  await expect(page.getByText('actionName:').first()).toBeVisible();
});

test('a mock response is kept as it was typed', async ({ openApp, page }) => {
  await openApp('/debug?as=jane_roe');
  await page.getByRole('tab', { name: 'Mocks' }).click();
  await expect(page.getByText('api/ac/v1/card-services/alerts/preferences - GET')).toBeVisible();
  await page.getByRole('button', { name: 'Add Mock Response' }).click();
  const add = page.getByRole('button', { name: 'Add', exact: true });
  await page.getByRole('textbox', { name: 'Response' }).fill("{'a': 1,}");
  await add.click();
  await expect(page.getByText('Endpoint is required')).toBeVisible();
  await page.getByRole('textbox', { name: 'Endpoint' }).fill('/cards');
  await add.click();

  await expect(page.getByText("Response: {'a': 1,}")).toBeVisible();
});
