import type { Locator, Page } from '@playwright/test';
import { sandboxPassword } from '../sandbox/cardholders';
import { heading, holdRequests, home, logInButton, passwordField, saveCards, signIn, usernameField } from './pages';
import { expect, test } from './test';

const native = (method: string) => `/__sandbox/native/OktaServiceApi.${method}`;
const events = '/api/ac/v1/useractivitylog/refine';

const errorDialog = (page: Page) => page.getByTestId('appErrorDialog');

const codeField = (page: Page) => page.getByTestId('verifyIdEnterCodeField');

async function sendCode(page: Page, code: string) {
  await codeField(page).fill(code);
  // Not a click: while the page comes in, the button would move away under the mouse.
  await page.getByTestId('verifyIdVerifyButton').press('Enter');
}

async function close(dialog: Locator, button = 'Close') {
  await dialog.getByRole('button', { name: button, exact: true }).click();
  await expect(dialog).toBeHidden();
}

test('empty fields are named, and nobody is asked', async ({ openApp, page, sandbox }) => {
  await openApp('/?as=nobody');
  await logInButton(page).click();

  await expect(page.getByText('Please enter your username and try again.')).toBeVisible();
  await expect(page.getByText('Please enter your password and try again.')).toBeVisible();
  await expect(usernameField(page)).toBeFocused();
  expect(await sandbox.received(native('authorization'))).toEqual([]);
});

test('user name and password open the account, however often Log in is tapped', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: native('authorization'), delayMs: 500 });
  await openApp('/?as=nobody');
  // As keyboards write it.
  await usernameField(page).fill('Jane_Roe ');
  await passwordField(page).fill(sandboxPassword);
  await logInButton(page).dblclick();
  await page.goBack();

  await expect(home(page)).toBeVisible();
  expect(await sandbox.received(native('authorization'))).toMatchObject([
    { body: [true, { identifier: 'jane_roe@tesselcashback', passcode: sandboxPassword, rememberMe: true }] },
  ]);
});

test('the chosen card’s account opens, whatever site name another has left', async ({ openApp, page, sandbox }) => {
  await page.addInitScript(saveCards, ['harborhome']);
  await openApp('/?as=nobody');
  await page.evaluate(() => localStorage.setItem('brand\\privateSiteName', '"summit"'));
  await signIn(page, 'jane_roe');
  await expect(home(page)).toContainText('Harbor Home Credit Card');

  // Unread messages are counted for its own client, too.
  const clients = async () =>
    (await sandbox.received('/api/ac/v1/ui-badge/shared-data')).map(({ headers }) => headers['x-accountcenter-client']);
  await expect.poll(clients).toEqual(['harborhome', 'harborhomecredit']);
});

test('a browser that may store nothing opens the account, too', async ({ openApp, page }) => {
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('Site data is blocked', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', { get: refuse });
    IDBFactory.prototype.open = refuse;
    Object.defineProperty(window, 'BroadcastChannel', { value: refuse });
  });
  await openApp('/?as=nobody');
  await signIn(page, 'jane_roe');
  await expect(home(page)).toBeVisible();
});

test('a refusal says why, keeps what was typed, and does not wait for the bank’s log', async ({
  openApp,
  page,
  sandbox,
}) => {
  const letThrough = await holdRequests(page, events);
  // On a new phone the words for it may be on their way.
  const bringWords = await holdRequests(page, '/error-message-list;release=r3');
  await openApp('/?as=nobody');
  await signIn(page, 'Jane_Roe', 'wrong');
  await expect.poll(() => sandbox.received(native('authorization'))).toHaveLength(1);
  bringWords();

  await expect(errorDialog(page)).toContainText('The information you entered does not match our records.');
  letThrough();
  await close(errorDialog(page));
  await expect(usernameField(page)).toHaveValue('Jane_Roe');
  await expect(passwordField(page)).toHaveValue('wrong');
  await expect
    .poll(() => sandbox.received(events))
    .toMatchObject([{ body: { username: 'jane_roe@tesselcashback', eventType: 'LOGINFAIL' } }]);
});

test('every refusal has its words and its button', async ({ openApp, page, sandbox }) => {
  const refuse = (errorType: string) => ({
    path: native('authorization'),
    body: { result: { resultType: 'FAILURE', errorType } },
    times: 1,
  });
  const wordsAreThere = page.waitForResponse(/error-message-list/);
  await openApp('/?as=nobody');
  await usernameField(page).fill('jane_roe');
  await passwordField(page).fill(sandboxPassword);
  await wordsAreThere;

  for (const { errorType, words, button } of [
    { errorType: 'errors.E0000119', words: 'Your account is locked', button: 'Log in' },
    { errorType: '01001', words: 'Please check your username', button: 'Try Again' },
    { errorType: 'never.heard.of', words: "We're experiencing a technical issue.", button: 'Close' },
  ]) {
    await sandbox.answer(refuse(errorType));
    await logInButton(page).click();
    await expect(errorDialog(page)).toContainText(words);
    await close(errorDialog(page), button);
  }
});

for (const [step, path] of Object.entries({
  'the identity provider': native('authorization'),
  'the account': '/api/ac/v1/account/shared-data',
})) {
  test(`a connection that breaks on the way to ${step} is no fault of the bank`, async ({ openApp, page, sandbox }) => {
    await openApp('/?as=nobody');
    await sandbox.answer({ path: '/robots.txt', status: 0 }, { path, status: 0 });
    await signIn(page, 'jane_roe');

    await expect(errorDialog(page)).toContainText('There’s a connectivity issue at the moment.');
  });
}

test('an account that cannot be opened leaves its visitor signed out', async ({ openApp, page, sandbox }) => {
  await openApp('/?as=nobody');
  await sandbox.answer({ path: '/api/ac/v1/account/shared-data', body: { firstName: 'Jane' }, times: 1 });
  await signIn(page, 'jane_roe');

  await expect(errorDialog(page)).toContainText("We're experiencing a technical issue.");
  await close(errorDialog(page));
  expect(await sandbox.received(events)).toEqual([]);
  await logInButton(page).click();
  await expect(home(page)).toBeVisible();
});

test.describe('with a one-time code', () => {
  test('a wrong code can be mended, the right one opens the account', async ({ openApp, page, sandbox }) => {
    await openApp('/?as=nobody');
    await signIn(page, 'sam_code');
    await page.getByRole('button', { name: /XXX-XXX-4567/ }).click();

    await sendCode(page, '123');
    await expect(errorDialog(page)).toContainText('Please enter the unique ID code sent to you by text or email.');
    await close(errorDialog(page));
    await expect(codeField(page)).toBeFocused();
    expect(await sandbox.received(native('verify'))).toEqual([]);

    await sendCode(page, '654321');
    await expect(errorDialog(page)).toContainText('You entered an invalid code.');
    await close(errorDialog(page));

    await sendCode(page, '123456');
    await expect(home(page)).toBeVisible();
    await expect.poll(() => sandbox.received(events)).toMatchObject([{ body: { eventType: 'MFATOKENFAILURE' } }]);
  });

  test('an expired code leads back to the sign-in page, which says so', async ({ openApp, page, sandbox }) => {
    await sandbox.answer({
      path: native('verify'),
      body: { result: { resultType: 'FAILURE', errorType: 'idx.session.expired' } },
    });
    await openApp('/?as=nobody');
    await signIn(page, 'sam_code');
    await page.getByTestId('verifyIdHaveCode').click();
    // The second half of a double tap comes down on the next page, which has "Verify" there.
    await page.getByTestId('verifyIdVerifyButton').hover();
    await page.mouse.down({ clickCount: 2 });
    await page.mouse.up({ clickCount: 2 });
    await sendCode(page, '123456');

    await expect(page.getByRole('alert')).toContainText('Your code has expired.');
    await expect(usernameField(page)).toHaveValue('sam_code');

    // Once read, it is over, whatever goes wrong next.
    await page.getByRole('alert').getByRole('button').click();
    await sandbox.answer({ path: '/api/ac/v1/account/shared-data', body: {} });
    await signIn(page, 'jane_roe');
    await close(errorDialog(page));
    await expect(page.getByRole('alert')).toBeHidden();
  });

  test('the system’s back leads to the sign-in page step by step', async ({ openApp, page }) => {
    await openApp('/?as=nobody');
    await signIn(page, 'sam_code');
    await page.getByTestId('verifyIdHaveCode').click();
    await expect(codeField(page)).toBeVisible();

    await page.goBack();
    await expect(codeField(page)).toBeHidden();
    await page.getByTestId('requestIdCodePageOnCancel').click();
    await close(page.getByRole('dialog'), 'Stay on page and continue entering your info');
    // The page is in use again when the dialog has gone.
    await expect(heading(page, 'Send me a one-time code')).toBeVisible();
    await page.goBack();
    await expect(logInButton(page)).toBeVisible();
    await signIn(page, 'jane_roe');
    await expect(home(page)).toBeVisible();
  });
});

test('another saved card brings its remembered user name and its colours', async ({ openApp, page }) => {
  await page.addInitScript(saveCards, ['harborhome', 'tesselcashback']);
  await openApp('/?as=nobody');
  await page.getByTestId('loginRememberUsername').click();
  await signIn(page, 'jane_roe');
  await expect(home(page)).toBeVisible();

  await openApp('/');
  await expect(usernameField(page)).toHaveValue('jane_roe');
  await passwordField(page).fill(sandboxPassword);
  const colorOfHarborHome = await colorOf(logInButton(page));

  await swipe(page, -200);
  await expect(page.getByRole('button', { name: /^Selected tessel ?cashback/i })).toBeVisible();
  await expect(usernameField(page)).toHaveValue('');
  await expect(passwordField(page)).toHaveValue('');
  expect(await colorOf(logInButton(page))).not.toBe(colorOfHarborHome);

  await swipe(page, 200);
  await expect(usernameField(page)).toHaveValue('jane_roe');
  await expect(passwordField(page)).toHaveValue('');
});

async function swipe(page: Page, distance: number) {
  const box = await page.getByTestId('loginCarouselSlider').boundingBox();
  if (!box) throw new Error('There are no cards');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance, y, { steps: 5 });
  await page.mouse.up();
}

const colorOf = (button: Locator) => button.evaluate(element => getComputedStyle(element).backgroundColor);

test('nothing secret or personal gets into logs, analytics, addresses or boxes', async ({ openApp, page, sandbox }) => {
  const seen: string[] = [];
  page.on('console', message => seen.push(message.text()));
  page.on('framenavigated', frame => seen.push(frame.url()));

  await openApp('/?as=nobody');
  await signIn(page, 'sam_code', 'Wrong-2024!');
  await close(errorDialog(page));
  await signIn(page, 'sam_code');
  await page.getByRole('button', { name: /XXX-XXX-4567/ }).click();
  seen.push(page.url());
  await sendCode(page, '987654');
  await close(errorDialog(page));
  await sendCode(page, '123456');
  await expect(home(page)).toBeVisible();
  seen.push(page.url(), await page.evaluate(() => JSON.stringify(localStorage)));

  for (const { path, query, headers, body } of await sandbox.received()) {
    // The identity provider and the bank's record of sign-ins have to know; the bank gets the token in its own header.
    if (/OktaServiceApi|useractivity\/authenticate/.test(path)) continue;
    seen.push(JSON.stringify({ path, query, body, headers: { ...headers, authorization: '' } }));
  }
  const secrets = /(Wrong|Sandbox)-2024!|987654|123456|2065554567|sam\.code@|(access|refresh|id)-[\da-f]{8}-/;
  expect(seen.filter(text => secrets.test(text))).toEqual([]);
});

test('what the bank has to tell everybody stands above the sign-in, or in its place', async ({
  openApp,
  page,
  sandbox,
}) => {
  const tell = (alertType: string) => {
    const content = { html: '<p>We pause at 2. Call {{clientCsPhone}}.</p>' };
    const alert = { alertId: 'a', alertType, alertTitle: 'Sunday night', content };
    return sandbox.answer({
      path: `${publicAlerts};release=r3`,
      body: { data: { alertListByPath: { item: { alerts: [alert] } } } },
    });
  };

  await tell('general-alert');
  await openApp('/?as=nobody');
  const stored = () => page.evaluate(() => localStorage.getItem('aemglobalbox\\publicAlerts') ?? '');
  await expect.poll(stored).toContain('general-alert');
  // So that nothing moves under the fingers of whoever signs in just now.
  await expect(page.getByRole('alert')).toBeHidden();
  await openApp('/?as=nobody');
  await expect(page.getByRole('alert')).toContainText('We pause at 2.');
  await page.getByRole('alert').getByRole('button').click();
  await expect(page.getByRole('alert')).toBeHidden();

  await tell('disable-mobile');
  await openApp('/?as=nobody');
  await expect(heading(page, 'Sunday night')).toBeVisible();
  await expect(page.getByRole('link', { name: '1-800-555-5555' })).toBeVisible();
  await expect(logInButton(page)).toBeHidden();

  const comeBack = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  const open = { path: `${publicAlerts};release=r3`, body: { data: { alertListByPath: {} } } };
  await sandbox.answer(open);
  await comeBack();
  await expect(logInButton(page)).toBeVisible();
  await tell('disable-mobile');
  await comeBack();
  await expect(heading(page, 'Sunday night')).toBeVisible();

  await sandbox.answer(open);
  await openApp('/?as=nobody');
  await expect(logInButton(page)).toBeVisible();
});

test('an app that is too old says so, and leads to the store', async ({ openApp, page, sandbox, context }) => {
  await context.route('https://play.google.com/**', route => route.fulfill({ body: 'Store' }));
  const tesselMobileAndroidPlayStoreUrl = 'https://play.google.com/store/apps/details?id=com.tessel.mobile';
  await sandbox.answer({
    path: '/api/ngac/cm/v1/clients/generic/properties',
    body: { tesselMobileAndroidVersion: '99.0.0', tesselMobileAndroidPlayStoreUrl },
  });
  const notice = page.getByRole('dialog', { name: 'New Update Available' });

  await openApp('/?as=nobody');
  await notice.getByRole('button', { name: 'Close' }).click();
  await expect(notice).toBeHidden();
  await expect(logInButton(page)).toBeVisible();

  await openApp('/?as=nobody');
  const opened = context.waitForEvent('page');
  await notice.getByRole('button', { name: 'Update' }).click();
  expect((await opened).url()).toBe(tesselMobileAndroidPlayStoreUrl);
});

const publicAlerts =
  '/content/graphql/execute.json/tesselmobile/alerts;path=/content/dam/tesselmobile/us/en/global/alerts_dialogs/alerts/global-alerts/alerts-list';
