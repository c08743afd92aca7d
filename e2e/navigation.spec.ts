import type { Router } from '../src/navigation/Router';
import { heading, holdRequests, home, signIn, tap } from './pages';
import { expect, test } from './test';

declare const router: Router;

test('a new cardholder starts with the first steps, whatever the address', async ({ openApp, page }) => {
  await openApp('/home');
  await expect(page).toHaveURL(/\/onboarding\?/);
});

test('a new version of the agreement comes before the sign-in', async ({ openApp, page, sandbox }) => {
  await sandbox.changeContent('eula_page', { legal: [{ id: 'eula', title: 'New', version: '2', html: '<p>New</p>' }] });
  await openApp('/?as=nobody');
  await expect(heading(page, 'Hello')).toBeVisible();
  await page.evaluate(() => localStorage.setItem('infobox\\eulaVersion', '"1"'));

  await openApp('/?as=nobody');
  await expect(heading(page, 'Hello there')).toBeVisible();

  await page.getByTestId('eulaAgreeButton').click();
  await expect(heading(page, 'Hello')).toBeVisible();
  const isFetched = page.waitForResponse(/eula_page/);
  await openApp();
  await isFetched;
  await expect(heading(page, 'Hello')).toBeVisible();
});

test('a new version of the agreement waits for the log-out, and for the end of a payment', async ({
  openApp,
  page,
  sandbox,
}) => {
  const letThrough = await holdRequests(page, 'eula_page;release=r3');
  await openApp('/?as=nobody');
  await page.evaluate(() => localStorage.setItem('infobox\\eulaVersion', '"1.0.3"'));
  await sandbox.changeContent('eula_page', { legal: [{ id: 'eula', title: 'New', version: '2', html: '<p>New</p>' }] });
  await openApp('/?as=nobody');
  await signIn(page, 'jane_roe');
  await expect(home(page)).toBeVisible();
  await page.evaluate(() => router.go('/payment'));
  await tap(page.getByTestId('minimumBalancePaymentOptionRadioButton'));
  await tap(page.getByTestId('payContinueButton'));
  await page.getByTestId('paymentAuthorizeCheckBox').click();

  const isFetched = page.waitForResponse(/eula_page/);
  letThrough();
  await isFetched;
  await page.getByTestId('paymentStatementBalanceContinueButton').click();
  await expect(heading(page, 'EXCELLENT')).toBeVisible();

  await page.evaluate(() => router.go('/'));
  await expect(heading(page, 'Hello there')).toBeVisible();
});

test('whoever agrees to a new version while signed in has to sign in again', async ({ openApp, page }) => {
  await openApp('/home?as=jane_roe');
  await expect(home(page)).toBeVisible();
  await page.evaluate(() => router.go('/eula'));
  await page.getByTestId('eulaAgreeButton').click();
  await expect(heading(page, 'Hello')).toBeVisible();

  await page.evaluate(() => router.go('/home'));
  await expect(heading(page, 'Hello')).toBeVisible();
});

test('signed-in pages stay closed until somebody has signed in', async ({ openApp, page }) => {
  await openApp('/settings/profile?as=jane_roe');
  await expect(heading(page, 'Edit your profile')).toBeVisible();

  // The token is still there.
  await openApp('/settings/profile');
  await expect(heading(page, 'Hello')).toBeVisible();
  await expect(page).toHaveURL(/\/\?/);
});

test('a pushed page gives back its value, and the browser’s back button gives none', async ({ openApp, page }) => {
  await openApp('/home/transaction-and-statement?as=jane_roe');
  await heading(page, 'Transactions & statements').click();

  // Both pages belong to another tab; closing them leads back to this one.
  const chosen = page.evaluate(() => router.push('/payment/payment-info'));
  await expect(heading(page, 'Payment Info')).toBeVisible();
  await page.evaluate(() => router.pop('paid'));
  expect(await chosen).toBe('paid');
  await expect(heading(page, 'Transactions & statements')).toBeVisible();

  const left = page.evaluate(async () => String(await router.push('/rewards/reward-redeem')));
  await expect(heading(page, 'Redeem Your Cash Back')).toBeVisible();
  await page.goBack();
  expect(await left).toBe('undefined');
  await expect(heading(page, 'Transactions & statements')).toBeVisible();
  await expect(page).toHaveURL(/\/home\/transaction-and-statement\?/);
});

test('each tab keeps its pages while another is on show', async ({ openApp, page }) => {
  await openApp('/settings/alerts/history?as=jane_roe');
  await expect(heading(page, 'Alert history')).toBeVisible();

  await page.evaluate(() => router.go('/payment'));
  // Only entries that a tap has led to count for Firefox and Safari: with others "back" leaves the app.
  const countEntries = () => page.evaluate(() => history.length);
  const untouched = await countEntries();
  await heading(page, 'Choose Amount').click();
  expect(await countEntries()).toBe(untouched + 1);
  await page.evaluate(() => router.selectTab(3));
  await expect(heading(page, 'Alert history')).toBeVisible();

  await page.goBack();
  await expect(heading(page, 'Manage alerts')).toBeVisible();
  await page.evaluate(() => router.go('/nowhere'));
  await expect(heading(page, 'Manage alerts')).toBeVisible();
});

test('keyboards go on at the title of the page on show, also after a wait', async ({ openApp, page }) => {
  await openApp('/?as=nobody');
  const letThrough = await holdRequests(page, 'secure_home_page;release=r3');
  await signIn(page, 'jane_roe');
  await page.waitForTimeout(1000);
  letThrough();
  await expect(page.getByRole('heading', { name: 'CURRENT BALANCE' })).toBeFocused();

  await tap(page.getByTestId('bottomNavigationMoreButton'));
  await tap(page.getByRole('button', { name: 'Replace card' }));
  await expect(heading(page, 'Replace card')).toBeFocused();
  await tap(page.getByTestId('actionBack').filter({ visible: true }));
  await expect(heading(page, 'Welcome, Jane')).toBeFocused();

  // From a banner that stays.
  await openApp('/home?as=ana_diaz');
  await tap(page.getByRole('link', { name: 'Make a payment' }));
  await expect(heading(page, 'Choose Amount')).toBeFocused();
});
