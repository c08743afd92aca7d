import type { Page } from '@playwright/test';
import { heading, home, pullDown, tap } from './pages';
import { expect, type Sandbox, test, untilAnswered } from './test';

const path = '/api/ac/v1/rewards/redeem';
const amount = (page: Page) => page.getByTestId('rewardsCashBackAmount').filter({ visible: true });
const tab = (page: Page, name: string) => page.getByTestId(`bottomNavigation${name}Button`);
const amountField = (page: Page) => page.getByTestId('rewardsRedeemAmountEditTextbox');
const slider = (page: Page) => page.getByRole('slider');
const continueButton = (page: Page) => page.getByTestId('rewardsRedeemContinueButton');
const wayTo = (page: Page, way: 'Credit' | 'DirectDeposit') =>
  page.getByTestId(way === 'Credit' ? 'rewardsCreditOptionButton' : 'rewardsDirectDepositRadioButton');

async function typeAmount(page: Page, text: string) {
  await tap(amount(page));
  await expect(amountField(page)).toBeFocused();
  await page.keyboard.type(text);
  await amountField(page).blur();
}

const orders = async (sandbox: Sandbox) =>
  (await sandbox.received(path)).map(({ body }) => (body as { catalogOrderItems: object[] }).catalogOrderItems[0]);

test('two taps redeem once, and exactly what the page says', async ({ openApp, page, sandbox }) => {
  await openApp('/home?as=jane_roe');
  await tab(page, 'Rewards').click();
  await tap(page.getByTestId('redeemRewardButton'));
  await tap(wayTo(page, 'Credit'));
  await expect(page.getByRole('log')).toContainText('$42.50 Edit amount');
  await typeAmount(page, '10.00');
  await expect(amount(page)).toHaveAccessibleName('$10.00 Edit amount');
  await tap(wayTo(page, 'Credit'));
  await tap(continueButton(page));
  await expect(page.getByRole('alert').filter({ hasText: 'You have to agree' })).toBeFocused();
  await tap(page.getByTestId('rewardsStatementCreditTermsCheckBox'));
  await continueButton(page).dblclick();

  const success = page.getByTestId('rewardSuccessDialog');
  await expect(success).toContainText('You got a statement credit.');
  expect(await orders(sandbox)).toMatchObject([{ rewardDollars: '10.0', pointsRedeemed: '1000' }]);
  await tap(success.getByTestId('rewardSuccessDialogCloseButton'));
  await expect(page.getByTestId('cardWidget')).toContainText('$32.50');
});

test('the slider, a keyboard and a finger lead to the amount that is redeemed', async ({ openApp, page, sandbox }) => {
  await openApp('/rewards/reward-redeem?as=jane_roe');
  await tap(wayTo(page, 'Credit'));
  const track = await slider(page).boundingBox();
  if (!track) throw new Error('There is no slider');
  await page.mouse.move(track.x + track.width - 20, track.y + 20);
  await page.mouse.down();
  await page.mouse.move(track.x + track.width * 0.37, track.y + 20, { steps: 4 });
  await page.mouse.up();
  const byFinger = await amount(page).textContent();
  expect(byFinger).toMatch(/^\$1\d\.\d\d$/);
  await slider(page).press('ArrowRight');
  const byKeyboard = (await amount(page).textContent()) ?? '';
  expect(Number(byKeyboard.slice(1))).toBeGreaterThan(Number(byFinger?.slice(1)));
  // A finger that only scrolls the page changes nothing.
  const screen = await page.context().newCDPSession(page);
  for (const up of [0, 50, 100]) {
    const touchPoints = [{ x: track.x + 60, y: track.y + 20 - up }];
    await screen.send('Input.dispatchTouchEvent', { type: up ? 'touchMove' : 'touchStart', touchPoints });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(slider(page)).toHaveAttribute('aria-valuetext', byKeyboard);

  await tap(page.getByTestId('rewardsStatementCreditTermsCheckBox'));
  await tap(continueButton(page));
  await expect.poll(() => orders(sandbox)).toHaveLength(1);
  const [{ rewardDollars, pointsRedeemed }] = (await orders(sandbox)) as Record<string, string>[];
  expect([Number(rewardDollars).toFixed(2), pointsRedeemed]).toEqual([
    byKeyboard.slice(1),
    byKeyboard.replace(/\D/g, ''),
  ]);
});

test('who has to prove who they are, and adds an account, is back at the same amount', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/rewards/reward-redeem?as=sam_code');
  await tap(wayTo(page, 'DirectDeposit'));
  await typeAmount(page, '7.50');
  await tap(continueButton(page));
  await expect(page.getByRole('log')).toContainText('Direct Deposit');
  await tap(page.getByTestId('directDepositAddAnAccountText'));
  await page.getByTestId('paymentSourceNickname').fill('Savings');
  await page.getByTestId('paymentSourceRoutingNumber').fill('011000138');
  await page.getByTestId('paymentSourceAccountNumber').fill('5550001234');
  await page.getByTestId('paymentSourceConfirmAccountNumber').fill('5550001234');
  await tap(page.getByTestId('addUpdateBankAccountDialogContinueButton'));

  await expect(page.getByTestId('rewardsDirectDepositBankDropDown')).toContainText('Savings ••••1234');
  const measured = expect.objectContaining({ screen_name: 'Rewards Direct Deposit Add Account Page' });
  await expect
    .poll(() => sandbox.received('/__sandbox/native/analytics.trackAction'))
    .toContainEqual(expect.objectContaining({ body: ['Rewards Direct Deposit Save Account', measured] }));
  await expect(amount(page)).toHaveText('$7.50');
  await tap(page.getByTestId('directDepositRedeemButton'));
  await expect(page.getByText('Oops. You have to agree')).toBeVisible();
  await tap(page.getByTestId('directDepositTermsCheckBox'));
  await tap(page.getByTestId('directDepositRedeemButton'));
  await tap(page.getByRole('button', { name: 'Send verification link' }));
  await expect(heading(page, 'Did you get a text from us?')).toBeVisible();
  await sandbox.followStepUpLink('GREEN');
  await expect(page.getByTestId('rewardSuccessDialog')).toContainText('Your direct deposit of $7.50 is processing.');
  const body = { amountToRedeem: 7.5, bankAccountOwner: 'Sam Code' };
  expect(await sandbox.received(`${path}-direct-deposit`)).toMatchObject([{ body }, { body }]);
});

test('who has no bank account adds one, or is back at the choices', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: '/api/ac/v1/rewards/direct-deposit-accounts', body: { accounts: [] } });
  await openApp('/rewards/reward-redeem?as=jane_roe');
  await tap(wayTo(page, 'DirectDeposit'));
  await tap(continueButton(page));
  await expect(heading(page, 'Add an account')).toBeVisible();
  await page.goBack();
  await expect(wayTo(page, 'DirectDeposit')).toBeChecked();

  await sandbox.answer({ path: '/api/ac/v1/rewards/direct-deposit-accounts', status: 500, times: 1 });
  await tap(continueButton(page));
  await expect(heading(page, 'Add an account')).toBeVisible();
  await page.goBack();
  await expect(wayTo(page, 'DirectDeposit')).toBeChecked();
});

test('nobody is led away from another tab when the bank has found no bank account', async ({
  openApp,
  page,
  sandbox,
}) => {
  const path = '/api/ac/v1/rewards/direct-deposit-accounts';
  await sandbox.answer({ path, body: { accounts: [] }, delayMs: 4000 });
  await openApp('/rewards/reward-redeem?as=jane_roe');
  await tap(wayTo(page, 'DirectDeposit'));
  await tap(continueButton(page));
  await tab(page, 'Home').click();
  await untilAnswered(page);
  await expect(home(page)).toBeVisible();
});

test('an account that pays the card already is sent again for rewards when the first try got lost', async ({
  openApp,
  page,
  sandbox,
}) => {
  const accounts = '/api/ac/v1/bank-accounts';
  await sandbox.answer({ path: '/api/ac/v1/rewards/direct-deposit-accounts', body: { accounts: [] } });
  await sandbox.answer({ path: accounts, method: 'POST', status: 504, times: 1 });
  await openApp('/rewards/reward-redeem?as=sam_code');
  await tap(wayTo(page, 'DirectDeposit'));
  await tap(continueButton(page));
  await expect.poll(() => sandbox.received(accounts)).toHaveLength(1);
  await page.getByTestId('paymentSourceNickname').fill('Main');
  await page.getByTestId('paymentSourceRoutingNumber').fill('011000138');
  await page.getByTestId('paymentSourceAccountNumber').fill('000125508');
  await page.getByTestId('paymentSourceConfirmAccountNumber').fill('000125508');
  const add = page.getByTestId('addUpdateBankAccountDialogContinueButton');
  await tap(add);
  await tap(page.getByTestId('customErrorDialogHeader'));
  await tap(add);

  await expect(page.getByText('You added Main ••••5508')).toBeVisible();
  expect((await sandbox.received(accounts)).filter(({ method }) => method === 'POST')).toHaveLength(2);
});

test('without an answer nobody knows yet, and the tab shows it when it is there', async ({
  openApp,
  page,
  sandbox,
}) => {
  await page.clock.install();
  await openApp('/rewards?as=jane_roe');
  await tap(page.getByTestId('redeemRewardButton'));
  await tap(wayTo(page, 'Credit'));
  await typeAmount(page, '10.00');
  await tap(page.getByTestId('rewardsStatementCreditTermsCheckBox'));
  await sandbox.answer({ method: 'POST', path, delayMs: 6000, times: 1 });
  await continueButton(page).click();
  await expect.poll(() => sandbox.received(path)).toHaveLength(1);
  await page.clock.fastForward(30_000);
  const error = page.getByTestId('appErrorDialog');
  await expect(error).toContainText('We don’t know yet whether your rewards were redeemed.');
  await expect(continueButton(page)).toBeHidden();
  await page.getByTestId('customErrorDialogHeader').click();
  const doubt = page.getByText('We don’t know yet whether one of your earlier redemptions was made.');
  await expect(doubt).toBeVisible();

  await tab(page, 'Home').click();
  await expect(async () => {
    await pullDown(page);
    await expect(home(page)).toContainText('$32.50', { timeout: 1000 });
  }).toPass();
  await tab(page, 'Rewards').click();
  await expect(page.getByTestId('cardWidget')).toContainText('$32.50');
  await expect(doubt).toHaveCount(0);
});

test('points lead to the catalogue, which opens inside the app', async ({ openApp, page }) => {
  await openApp('/rewards?as=jane_roe&brand=tesselrewards');
  await tap(page.getByTestId('redeemRewardButton'));
  await expect(heading(page, 'Sure you want to leave?')).toBeVisible();
  await tap(page.getByRole('button', { name: /^Leave/ }));
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Rewards catalog' })).toBeVisible();
});
