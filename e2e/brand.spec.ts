import type { Page } from '@playwright/test';
import { holdRequests, logInButton } from './pages';
import { expect, test, untilAnswered } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const tile = (page: Page, name: string) => button(page, `Select ${name}`);
const chip = (page: Page, card: string) => button(page, `Remove ${card}`);
const letter = async (page: Page, name: string) => {
  const bar = await page.getByTestId('alphabetSidebar').boundingBox();
  if (!bar) throw new Error('The alphabet is not there');
  const position = name.charCodeAt(0) - 'A'.charCodeAt(0) + 0.5;
  return { x: bar.x + bar.width / 2, y: bar.y + (position * bar.height) / 26 };
};
const jumpTo = async (page: Page, name: string) => {
  // Before the bank's list has come there is nothing to go to.
  await tile(page, 'Acorn Apparel Credit Card').waitFor();
  const { x, y } = await letter(page, name);
  await page.mouse.click(x, y);
};

test('the app takes on the look of the chosen card, also after a restart', async ({ openApp, page }) => {
  await openApp('/brand-selection?as=nobody');
  await chip(page, 'Tessel Cashback Credit Card').click();
  await jumpTo(page, 'S');
  await tile(page, 'Summit Sports Credit Card').click();
  await button(page, 'Select Save to continue').click();

  for (const isRestarted of [false, true]) {
    if (isRestarted) await openApp('/');
    await expect(button(page, /^Selected Summit Sports/)).toBeVisible();
    await expect(logInButton(page)).toHaveCSS('background-color', 'rgb(161, 61, 45)');
  }
});

test('a store with several cards asks which one, and each can be removed again', async ({ openApp, page }) => {
  await openApp('/brand-selection?as=nobody');
  await jumpTo(page, 'H');
  await tile(page, 'Harbor Home').click();
  await expect(page.getByRole('heading', { name: 'Select your card' })).toBeVisible();
  await page.getByTestId('brandSelectorCardDialogItem1').press('Enter');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('list', { name: 'List of 2 selected cards' })).toBeAttached();

  await chip(page, 'Harbor Home Plus Credit Card').click();
  await expect(page.getByRole('list', { name: 'List of 1 selected card' })).toBeAttached();
});

test('a finger that slides along the alphabet takes the cards along, once for each letter', async ({
  openApp,
  page,
}) => {
  await openApp('/brand-selection?as=nobody');
  await tile(page, 'Acorn Apparel Credit Card').waitFor();
  await page.evaluate(() => {
    const counted = Object.assign(window, { jumps: 0 });
    document.addEventListener('scroll', () => (counted.jumps += 1), true);
  });
  const jumps = () => page.evaluate(() => (window as unknown as { jumps: number }).jumps);

  const start = await letter(page, 'P');
  const next = await letter(page, 'Q');
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await expect(tile(page, 'Pearl Optics Credit Card')).toBeInViewport();
  await page.mouse.move(start.x, start.y + 2);
  await page.mouse.move(start.x - 40, start.y - 2);
  expect(await jumps()).toBe(1);

  // No brand begins with Q.
  await page.mouse.move(next.x, next.y);
  await expect(button(page, 'Select Raven Kitchen')).toBeInViewport();
  expect(await jumps()).toBe(2);
  await page.mouse.up();

  // Hundreds of cards, of which only those near the screen are drawn.
  expect(await page.getByTestId('brandSelectorCardItem').count()).toBeLessThan(80);
});

test('the search shows a few cards, then more, then all', async ({ openApp, page }) => {
  await openApp('/brand-selection?as=nobody');
  const field = page.getByTestId('cardSearchTextFieldKey');
  const found = page.getByTestId(/^cardSearchListItem/);

  await field.pressSequentially('se');
  for (const count of [3, 6]) {
    await expect(found).toHaveCount(count);
    await button(page, 'Load More').click();
  }
  await expect(found).toHaveCount(10);
  await expect(button(page, 'Load More')).toBeHidden();

  await button(page, 'Add card Sunrise Music Credit Card').click();
  await expect(field).toHaveValue('');
  await expect(chip(page, 'Sunrise Music Credit Card')).toBeVisible();

  await field.fill('nowhere');
  await expect(page.getByText('0 results found')).toBeVisible();
});

test('a card that the app does not serve leads to its web site', async ({ openApp, page, context }) => {
  await context.route('https://c.dravocapital.example/**', route => route.fulfill({ body: 'Welcome' }));
  await openApp('/brand-selection?as=nobody');
  await page.getByTestId('cardSearchTextFieldKey').fill('yonder');
  await button(page, 'Add card Yonder Travel Credit Card').click();
  await expect(page.getByRole('heading', { name: "We're taking you to the website." })).toBeVisible();

  const opened = context.waitForEvent('page');
  await button(page, 'Continue on website').click();
  expect((await opened).url()).toBe('https://c.dravocapital.example/ac/yondertravel/');
  await expect(page.getByTestId('cardSearchTextFieldKey')).toHaveValue('');
});

test('nothing is saved while no card is chosen', async ({ openApp, page }) => {
  await openApp('/brand-selection?as=nobody');
  const saved = () => page.evaluate(() => localStorage.getItem('brand\\clientNames'));
  const before = await saved();
  await chip(page, 'Tessel Cashback Credit Card').click();
  await button(page, 'Select Save to continue').click();

  await expect(page.getByRole('heading', { name: 'Please make a selection' })).toBeVisible();
  expect(await saved()).toBe(before);
  await expect(async () => {
    await page.mouse.click(10, 10);
    await expect(page.getByRole('dialog')).toBeHidden({ timeout: 1500 });
  }).toPass();
});

test('a removed card takes everything with it that the phone knew of its account', async ({ openApp, page }) => {
  await openApp('/brand-selection?as=jane_roe');
  await jumpTo(page, 'S');
  await tile(page, 'Summit Sports Credit Card').click();
  await button(page, 'Select Save to continue').click();
  await expect.poll(() => namesOf(page, 'summit')).toEqual(['propertybox_summit\\propertyDataKey']);
  expect(await secretsOf(page, 'tesselcashback')).not.toEqual([]);

  await openApp('/brand-selection');
  await chip(page, 'Tessel Cashback Credit Card').click();
  await button(page, 'Select Save to continue').click();

  await expect(page).toHaveURL(/\/\?/);
  expect(await secretsOf(page, 'tesselcashback')).toEqual([]);
  expect(await namesOf(page, 'infobox')).toEqual(['infobox\\appOnBoardingKey', 'infobox\\eulaAcceptedData']);
  expect(await namesOf(page, 'propertybox')).toEqual(['propertybox_summit\\propertyDataKey']);
});

const namesOf = (page: Page, part: string) =>
  page.evaluate(
    wanted =>
      Object.keys(localStorage)
        .filter(name => name.includes(wanted))
        .sort(),
    part,
  );

const secretsOf = async (page: Page, brand: string) => {
  const names = await page.evaluate(
    () =>
      new Promise<string[]>(resolve => {
        const opening = indexedDB.open('secure-store');
        opening.onsuccess = () => {
          const reading = opening.result.transaction('entries').objectStore('entries').getAllKeys();
          reading.onsuccess = () => resolve(reading.result as string[]);
        };
      }),
  );
  return names.filter(name => name.endsWith(`_${brand}`));
};

for (const [list, path] of Object.entries({
  cards:
    '/content/graphql/execute.json/tesselmobile/cardList;path=/content/dam/tesselmobile/us/en/global/card_selector/card_selector/brand-grid;release=r3',
  'available brands': '/api/ngac/cm/v1/properties',
})) {
  test(`the ${list} arrive while the page is open, and a bank that does not answer can be asked again`, async ({
    openApp,
    page,
    sandbox,
  }) => {
    await sandbox.answer({ path, status: 503 });
    await openApp('/brand-selection?as=nobody');
    await expect(page.getByText("It's not you! It's us.")).toBeVisible();
    await button(page, 'Close the alert').click();

    // "Try again" would share what the app has asked for by itself.
    await untilAnswered(page);
    const letThrough = await holdRequests(page, path);
    await button(page, 'Try again').click();
    await expect(page.getByTestId('animatedLoader')).toBeVisible();
    // Not before: the app also asks by itself.
    await sandbox.answer({ path, delayMs: 0 });
    letThrough();
    await expect(tile(page, 'Acorn Apparel Credit Card')).toBeVisible();
  });
}

test('without a signal the introduction says so and lets people try again', async ({ openApp, page }) => {
  await openApp('/?as=nobody');
  await expect(button(page, 'Selected Tessel Cashback Credit Card')).toBeVisible();
  await page.evaluate(() => {
    const isOfCard = (key: string) => key === 'brand\\clientNames' || key.startsWith('propertybox');
    for (const key of Object.keys(localStorage).filter(isOfCard)) localStorage.removeItem(key);
  });
  await openApp('/');
  await page.route('**/robots.txt', route => route.abort(), { times: 1 });

  await button(page, 'Add now').click();
  await expect(page.getByText('There’s a connectivity issue')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).click();

  await button(page, 'Add now').click();
  await expect(tile(page, 'Acorn Apparel Credit Card')).toBeVisible();
});

test('whoever had one card before can go on with it', async ({ openApp, page }) => {
  await openApp('/?as=nobody');
  await page.evaluate(() => {
    localStorage.removeItem('brand\\clientNames');
    localStorage.setItem('propertybox\\propertyDataKey', '{"clientName":"Tessel Cashback"}');
  });
  await openApp('/');

  await button(page, 'Skip').click();
  await expect(page).toHaveURL(/\/\?/);
  await expect(button(page, 'Selected Tessel Cashback Credit Card')).toBeVisible();
});
