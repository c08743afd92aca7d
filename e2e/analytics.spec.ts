import type { Router } from '../src/navigation/Router';
import { expect, test } from './test';

declare const router: Router;

test('analytics hears of pages only while the cardholder allows it', async ({ openApp, page, sandbox }) => {
  const agree = page.getByTestId('eulaAgreeButton');
  const openAgreement = async () => {
    await page.evaluate(() => router.go('/'));
    await expect(agree).toBeHidden();
    await page.evaluate(() => router.go('/eula'));
    await expect(agree).toBeVisible();
  };
  const views = async () => {
    const received = await sandbox.received('/__sandbox/native/analytics.trackState');
    return received.filter(({ body }) => (body as [string])[0] === 'EULA').length;
  };
  const choose = async (choice: 0 | 1) => {
    await sandbox.setConsent({ C0003: choice });
    const applied = async () => (await sandbox.received('/__sandbox/native/monitoring.applyPrivacyOptions')).at(-1);
    await expect.poll(applied).toMatchObject({ body: [{ crashReportingOptedIn: choice === 1 }] });
  };

  await openApp('/?as=nobody');
  await expect(page.getByRole('heading').first()).toBeVisible();
  await openAgreement();
  await expect.poll(views).toBe(1);

  await choose(0);
  await openAgreement();
  await choose(1);
  await openAgreement();
  await expect.poll(views).toBe(2);
});

test('the feedback survey tells a return to the home from the first look', async ({ openApp, page, sandbox }) => {
  const told = async () => {
    const requests = await sandbox.received('/__sandbox/native/native.showRating');
    return requests.map(({ body }) => (body as [{ pageName: string }])[0].pageName);
  };
  await openApp('/home?as=jane_roe');
  await expect.poll(told).toEqual(['Secure Home']);
  await page.evaluate(() => void router.push('/web-view', { url: '' }));
  await page.getByTestId('webViewBackButtonKey').click();
  await expect.poll(told).toEqual(['Secure Home', '/web-view', '/home']);
});

test('the feedback survey hears of a page each time it comes on show', async ({ openApp, page, sandbox }) => {
  const told = async () => {
    const requests = await sandbox.received('/__sandbox/native/native.showRating');
    return requests.filter(({ body }) => (body as [{ pageName: string }])[0].pageName === '/eula').length;
  };
  await openApp('/?as=nobody');
  await expect(page.getByRole('heading').first()).toBeVisible();
  await page.evaluate(() => router.go('/eula'));
  await expect.poll(told).toBe(1);

  await page.evaluate(() => void router.push('/web-view', { url: '' }));
  await page.getByTestId('webViewBackButtonKey').click();
  await expect.poll(told).toBe(2);
});
