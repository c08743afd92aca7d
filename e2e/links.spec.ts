import type { Router } from '../src/navigation/Router';
import { home } from './pages';
import { expect, test } from './test';

declare const router: Router;

test('a partner’s page gets the token in a form, and the way back leads out of it', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/home?as=jane_roe');
  await expect(home(page)).toBeVisible();
  const url = `${sandbox.url}/web/catalogue`;
  await page.evaluate(
    address => void router.push('/web-view', { url: address, token: '"><b>', postTokenByForm: true }),
    url,
  );

  await expect(page.frameLocator('iframe').getByText('You are signed in here.')).toBeVisible();
  expect(await sandbox.received('/web/catalogue')).toMatchObject([{ method: 'POST', body: 'token=%22%3E%3Cb%3E' }]);

  await page.getByTestId('webViewBackButtonKey').click();
  await expect(page).toHaveURL(/\/home\?/);
});

test('the web view refuses sites that nobody has allowed', async ({ openApp, page }) => {
  await openApp('/?as=nobody');
  await expect(page.getByRole('heading')).toBeVisible();
  await page.evaluate(() => void router.push('/web-view', { url: 'https://evil.example/', token: 'secret' }));

  await expect(page.getByRole('alert')).toHaveText(/Something went wrong/);
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a link opens its page in the running app', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await expect(home(page)).toBeVisible();
  const query = 'publicSiteName=tesselcashback&accountUrlName=jane-roe';
  await sandbox.sendNativeMessage('DeeplinkApi.dataFromLink', `tesselmobile:///settings/alerts/history?${query}`);

  await expect(page.getByRole('heading', { name: 'Alert history' })).toBeVisible();
});
