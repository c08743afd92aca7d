import type { Router } from '../src/navigation/Router';
import { printedPage } from '../src/platform/printedPage';
import { home, signIn } from './pages';
import { expect, test } from './test';

declare const router: Router;

test('the bank’s new words show from the next start on', async ({ openApp, page, sandbox }) => {
  await sandbox.changeContent('login_page', { texts: { 'login-header': 'Good morning' } });
  await openApp('/?as=nobody');
  // Nothing was stored yet: the built-in greeting gives way at once.
  await expect(page.getByText('Good morning')).toBeVisible();

  await sandbox.changeContent('login_page', { texts: { 'login-header': 'Good evening' } });
  const batchIsStored = page.waitForResponse(/login_page/);
  await openApp('/?as=nobody');
  await batchIsStored;
  await expect(page.getByText('Good morning')).toBeVisible();

  await openApp('/?as=nobody');
  await expect(page.getByText('Good evening')).toBeVisible();
});

test('a first start without the content service shows the built-in words and agreement', async ({ openApp, page }) => {
  await page.route('**/content/**', route => route.abort());

  await openApp('/?as=nobody');
  await expect(page.getByText('Hello')).toBeVisible();

  await page.evaluate(() => router.go('/eula'));
  await expect(page.getByText('1. What this Agreement covers')).toBeVisible();
});

test('who goes straight to what they agree to reads today’s terms', async ({ openApp, page, sandbox }) => {
  // More pages of words than a line brings within a second or two.
  await page.route('**/content/graphql/**', async route => {
    await new Promise(resolve => setTimeout(resolve, 100));
    await route.continue();
  });
  for (const terms of ['Terms of a first sign-in', 'Terms of a second one']) {
    await sandbox.changeContent('brand_specific_policies_and_terms_details', {
      legal: [{ id: 'bill-pay', title: 'Agreement', version: '2', html: `<p>${terms}</p>` }],
    });
    await openApp('/?as=nobody');
    await signIn(page, 'omar_lee');
    await expect(home(page)).toBeVisible();
    await page.getByRole('button', { name: 'Payments' }).click();
    await expect(page.getByText(terms)).toBeVisible();
  }
});

test('a button does what it says, although the bank’s icons arrive while it is pressed', async ({ openApp, page }) => {
  let press = () => {};
  const isPressed = new Promise<void>(resolve => {
    press = resolve;
  });
  await page.route(/app-icons-list/, route => isPressed.then(() => route.continue()));
  await openApp('/?as=nobody');
  await expect(page.getByRole('heading').first()).toBeVisible();
  await page.evaluate(() => void router.push('/web-view', { url: '' }));

  const back = page.getByTestId('webViewBackButtonKey');
  const builtInIcon = back.locator('path');
  await back.hover();
  await expect(builtInIcon).toHaveCount(0);
  await page.mouse.down();
  press();
  await expect(builtInIcon).toHaveCount(1);
  await page.mouse.up();

  await expect(back).toBeHidden();
});

test('a text runs nothing and fetches nothing while it is printed', async ({ page, sandbox }) => {
  const run = "document.title = 'It ran'";
  await page.setContent(printedPage(`<script>${run}</script><img src="${sandbox.url}/seen.png" onerror="${run}">`));

  expect(await page.title()).toBe('');
  expect(await sandbox.received()).toEqual([]);
});
