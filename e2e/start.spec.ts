import type { Page } from '@playwright/test';
import { heading } from './pages';
import { expect, test } from './test';

const button = (page: Page, name: string) => page.getByRole('button', { name });

const introduction = /^Simple and\s+secure login$/;
const agreement = 'Hello there';

async function readIntroduction(page: Page) {
  for (const title of [introduction, /^Payments/, /^All the/]) {
    await expect(heading(page, title)).toBeVisible();
    // Many people tap everything twice.
    await button(page, 'Next').dblclick();
  }
  await button(page, 'Get started').click();
}

test('a new cardholder gets to know the app, agrees and comes to the cards, and goes on there after each restart', async ({
  openApp,
  page,
  sandbox,
}) => {
  const consentBanners = () => sandbox.received('/__sandbox/native/consent.showBanner');
  await openApp();
  await expect(heading(page, introduction)).toBeVisible();
  expect(await consentBanners()).toEqual([]);
  await expect.poll(consentBanners).toHaveLength(1);
  await openApp();
  await readIntroduction(page);

  await expect(heading(page, agreement)).toBeVisible();
  // Fast readers are asked for their privacy choices, too.
  await expect.poll(consentBanners).toHaveLength(2);
  await openApp();
  await expect(heading(page, agreement)).toBeVisible();
  await page.getByTestId('eulaAgreeButton').click();

  await expect(page).toHaveURL(/\/brand-selector-intro\?/);
  await openApp();
  await expect(page).toHaveURL(/\/brand-selector-intro\?/);
});

test('a phone without any room left keeps nobody from the first steps', async ({ openApp, page }) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('No room', 'QuotaExceededError');
    };
  });
  await openApp();
  await readIntroduction(page);
  await page.getByTestId('eulaAgreeButton').click();
  await expect(page).toHaveURL(/\/brand-selector-intro\?/);
});

test('nothing is fetched before the first page is there', async ({ openApp, page, sandbox }) => {
  const allOtherPages = /\/later[-.]/;
  let showPage = () => undefined as void;
  const isShown = new Promise<void>(resolve => (showPage = resolve));
  await page.route(allOtherPages, async route => {
    await isShown;
    await route.continue();
  });
  const fetched = async () => (await sandbox.received()).filter(({ path }) => !path.startsWith('/__sandbox')).length;

  const opening = openApp();
  await page.waitForRequest(allOtherPages);
  await page.waitForTimeout(500);
  expect(await fetched()).toBe(0);

  showPage();
  await opening;
  await expect.poll(fetched).toBeGreaterThan(30);
});

const faults = [
  { status: 500, body: { code: 'down' } },
  { status: 0 },
  { delayMs: 60_000 },
  { body: '[{"result":' },
  { body: { result: [7], data: 'x' } },
];

test('the app starts while all its services fail, hang or answer nonsense', async ({ openApp, page, sandbox }) => {
  test.slow();
  await openApp();
  let paths: string[] = [];
  await expect(async () => {
    paths = [...new Set((await sandbox.received()).map(({ path }) => path))];
    expect(paths.length).toBeGreaterThan(50);
  }).toPass();

  // Some are asked only when their SDK has come up.
  const laterPaths = paths.filter(path => !/\.(initialize|start)$/.test(path));
  for (const broken of [laterPaths, paths]) {
    for (const fault of faults) {
      await sandbox.answer(...broken.map(path => ({ path, ...fault })));
      await page.evaluate(() => localStorage.clear());
      // Requests that hang would keep the browser from loading the app once more.
      await page.goto('about:blank');
      await openApp();
      await expect(heading(page, introduction), JSON.stringify(fault)).toBeVisible();
      // An error that nobody has caught would end the test.
      await page.waitForTimeout(300);
    }
  }
});
