import type { Page } from '@playwright/test';
import type { Router } from '../src/navigation/Router';
import { heading, home, leapUntil, logInButton, signIn } from './pages';
import { expect, type OpenApp, type Sandbox, test, untilAnswered } from './test';

declare const router: Router;
declare const bottomBar: () => Promise<{ setUnreadMessageCount(count: number): void }>;

const minute = 60_000;
const native = (method: string) => `/__sandbox/native/OktaServiceApi.${method}`;
const sharedData = '/api/ac/v1/account/shared-data';

const tab = (page: Page, name: string) => page.getByTestId(`bottomNavigation${name}Button`);
const sheet = (page: Page) => page.getByRole('dialog', { name: 'Time remaining' });

/** From here on time passes only when the test says so, counted from a touch. */
async function holdTime(page: Page) {
  await untilAnswered(page);
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await touch(page);
}

/** In the middle of the page, where nothing can be tapped. */
const touch = (page: Page) => page.mouse.click(180, 200);

test.describe('an account that is left open', () => {
  test.beforeEach(async ({ openApp, page }) => {
    await page.clock.install();
    await openApp('/home?as=jane_roe');
    await expect(home(page)).toBeVisible();
    await holdTime(page);
  });

  test('warns after 14 minutes and closes after 15, without any network', async ({ page, context }) => {
    await page.clock.fastForward(14 * minute - 1000);
    await expect(sheet(page)).toBeHidden();
    await context.setOffline(true);

    const arc = sheet(page).locator('circle').last();
    await page.clock.fastForward(1000);
    await expect(sheet(page)).toContainText('60');
    for (const { left, color } of [
      { left: 41, color: '#59BEC9' },
      { left: 39, color: '#FFB81C' },
      { left: 21, color: '#FFB81C' },
      { left: 19, color: '#E03C31' },
    ]) {
      await page.clock.fastForward((Number(await sheet(page).getByText(/^\d+$/).textContent()) - left) * 1000);
      await expect(sheet(page)).toContainText(String(left));
      await expect(arc).toHaveAttribute('stroke', color);
    }

    await page.clock.fastForward(20_000);
    await expect(logInButton(page)).toBeVisible();
    await expect(sheet(page)).toBeHidden();
  });

  test('stays open for whoever closes the warning', async ({ page }) => {
    await page.clock.fastForward(14.5 * minute);
    await sheet(page).getByRole('button', { name: 'Close' }).click();
    await page.clock.fastForward(13.5 * minute);

    await expect(sheet(page)).toBeHidden();
    await expect(home(page)).toBeVisible();
  });

  for (const [way, comeBack] of Object.entries({
    touches: touch,
    'looks at': (page: Page) => page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange'))),
  })) {
    test(`is closed for whoever ${way} it after hours in the background`, async ({ page }) => {
      await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 180 * minute);
      await comeBack(page);

      await expect(logInButton(page)).toBeVisible();
      await expect(home(page)).toBeHidden();
    });
  }

  test('gets new tokens for whoever uses it, at the second try when there was no signal', async ({ page, sandbox }) => {
    // Without status 0: after a broken connection browsers try again by themselves.
    await sandbox.answer(
      { path: native('refreshTokens'), status: 500, body: { code: 'error', message: 'No signal' }, times: 1 },
      { path: sharedData, status: 503, times: 1 },
    );
    await page.clock.fastForward(11 * minute);
    await touch(page);
    await page.clock.resume();

    for (const [method, count] of [
      ['refreshTokens', 1],
      ['refreshTokens', 2],
      // The old one, when nothing on its way carries it any more.
      ['revokeAccess', 1],
    ] as const) {
      const calls = async () => (await sandbox.received(native(method))).length;
      await leapUntil(page, () => expect.poll(calls, { timeout: 1000 }).toBe(count));
      await expect(home(page)).toBeVisible();
    }
  });
});

test('an account stays open without a network, and "Try again" brings what was missing', async ({
  openApp,
  page,
  context,
}) => {
  await openApp('/home?as=jane_roe');
  await expect(home(page)).toContainText('$1,248.37');
  await context.setOffline(true);

  await tab(page, 'More').click();
  await page.getByRole('button', { name: 'Authorized buyers' }).click();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();

  await context.setOffline(false);
  await tryAgain.click();
  await expect(page.getByText('Paul Roe')).toBeVisible();
});

test('an account that was open when the app was killed is closed at the next start', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/home?as=jane_roe');
  await expect(home(page)).toBeVisible();

  await openApp('/');

  const revoked = async () => (await sandbox.received(native('revokeAccess'))).map(({ body }) => String(body));
  await expect.poll(revoked).toEqual([expect.stringMatching('access-'), expect.stringMatching('refresh-')]);
});

test('a link to the sign-in page asks before it closes the account', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await expect(home(page)).toBeVisible();
  const question = page.getByRole('dialog', { name: 'You’ll need to log out to access another card.' });
  for (const [button, next] of [
    ['logoutTapAction', home(page)],
    ['postLoginAppBarLogOutButton', logInButton(page)],
  ] as const) {
    await sandbox.sendNativeMessage('DeeplinkApi.dataFromLink', 'tesselmobile:///');
    await question.getByTestId(button).click();
    await expect(page.getByTestId('logoutTapAction')).toHaveCount(0);
    await expect(next).toBeVisible();
  }

  await page.evaluate(() => router.go('/home'));
  await expect(logInButton(page)).toBeVisible();
  await expect.poll(async () => (await sandbox.received(native('revokeAccess'))).length).toBe(2);
});

test('a brand without rewards has three tabs, and unread messages show on the last', async ({
  openApp,
  page,
  sandbox,
}) => {
  await sandbox.answer({ path: '/api/ngac/cm/v1/clients/tesselcashback/properties', body: { clientName: 'Tessel' } });
  await openApp('/home?as=jane_roe');
  // She has one unread message.
  await expect(page.getByTestId(/^bottomNavigation\w+Button$/)).toHaveText(['Home', 'Payments', 'More1']);
  await expect(tab(page, 'Home')).toHaveAccessibleName('Home 1 of 3 Selected');

  await page.evaluate(async () => (await bottomBar()).setUnreadMessageCount(150));
  await expect(tab(page, 'More')).toContainText('99+');
  await expect(tab(page, 'More')).toHaveAccessibleName('More account features. 3 of 3 You have 150 secure messages.');
});

test('"More" moves the page aside until it is tapped, and the system’s back leads home', async ({ openApp, page }) => {
  await openApp('/payment?as=jane_roe');
  await tab(page, 'More').click();
  const menuRow = page.getByRole('button', { name: 'Edit your profile' });
  await expect(menuRow).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Choose Amount' })).toHaveCount(0);

  // What peeks in at the left.
  await page.mouse.click(20, 400);
  await expect(heading(page, 'Choose Amount')).toBeVisible();
  await expect(menuRow).toHaveCount(0);

  await page.goBack();
  await expect(home(page)).toBeVisible();
});

/** What nobody but Jane may meet, in her own pages or in what the phone keeps. By chance sealed bytes spell a short word. */
const janesOwn =
  /jane|[\s"'>=:,]roe\b|\b4821\b|207-?555-?1234|elm street|1,?248\.?37|9007199254740993001|(access|refresh)-[\da-f]{8}/gi;
const janesOwnIn = (text: string) =>
  [...text.matchAll(janesOwn)].map(({ index }) => text.slice(index - 60, index + 60));

const endings: Record<string, (test: { page: Page; sandbox: Sandbox; openApp: OpenApp }) => Promise<void>> = {
  'with "Log out" in the warning': async ({ page }) => {
    await page.clock.fastForward(14.5 * minute);
    await page.getByTestId('logoutAppTimerKey').click();
  },
  'by itself': async ({ page }) => page.clock.fastForward(15 * minute),
  'because the bank refuses its token': async ({ page, sandbox }) => {
    await sandbox.answer(
      { path: native('refreshTokens'), body: { result: { resultType: 'FAILURE' } } },
      { path: sharedData, status: 401, times: 1 },
    );
    await page.clock.fastForward(9 * minute);
    await touch(page);
    await page.clock.fastForward(4 * minute);
  },
  'with the system’s back on its home': async ({ page, openApp }) => {
    await page.goBack();
    await page.waitForURL('about:blank');
    await openApp('/?as=nobody');
  },
};

for (const [way, end] of Object.entries(endings)) {
  test(`an account that ends ${way} leaves nothing for the next cardholder`, async ({ openApp, page, sandbox }) => {
    // All ways end in the same log-out, so one tour of all pages does.
    const look = way === 'by itself' ? visitAllPages : visitHome;
    if (look === visitAllPages) test.slow();
    await page.clock.install();
    await openApp('/?as=nobody');
    await signIn(page, 'jane_roe');
    await expect(home(page)).toBeVisible();
    await look(page);
    await holdTime(page);
    const [{ headers }] = (await sandbox.received(sharedData)).slice(-1);
    await end({ page, sandbox, openApp });
    await page.clock.resume();
    await expect(logInButton(page)).toBeVisible();
    expect(janesOwnIn(await whatIsKept(page))).toEqual([]);
    const before = (await sandbox.received()).length;
    await signIn(page, 'omar_lee');
    await expect(home(page)).toBeVisible();
    expect(janesOwnIn(await look(page))).toEqual([]);
    expect(janesOwnIn(await whatIsKept(page))).toEqual([]);
    const later = (await sandbox.received()).slice(before).filter(({ path }) => !path.startsWith('/__sandbox'));
    expect(later.filter(request => request.headers.authorization === headers.authorization)).toEqual([]);
  });
}

/** Opens every signed-in page that needs nothing from another, ends on the home, and tells what was drawn. */
async function visitAllPages(page: Page): Promise<string> {
  const paths = await page.evaluate(() =>
    router['pages']!.routes.filter(
      route => !route.needsExtra && /^\/(home|payment|rewards|settings)/.test(route.path),
    ).map(({ path }) => path),
  );
  const drawn: string[] = [];
  for (const path of [...paths, '/home']) {
    await page.evaluate(address => router.go(address), path);
    await untilAnswered(page, 1);
    drawn.push(await page.evaluate(() => document.body.outerHTML));
  }
  return drawn.join() + (await visitHome(page));
}

async function visitHome(page: Page): Promise<string> {
  await expect(home(page)).toBeVisible();
  return page.evaluate(() => document.body.outerHTML);
}

/** All that is drawn or stored, sealed or not. */
const whatIsKept = (page: Page) =>
  page.evaluate(async () => {
    const kept: unknown[] = [document.body.outerHTML, location.href, { ...localStorage }, { ...sessionStorage }];
    const settled = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await settled(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        const entries = database.transaction(store).objectStore(store);
        kept.push(await settled(entries.getAllKeys()), await settled(entries.getAll()));
      }
      database.close();
    }
    const asText = (_key: string, value: unknown) =>
      value instanceof ArrayBuffer || ArrayBuffer.isView(value) ? new TextDecoder().decode(value) : value;
    return JSON.stringify(kept, asText);
  });
