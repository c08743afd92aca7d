import { waitFor } from '@testing-library/react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import * as question from '@/components/dialogs/askBeforeAnother';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { contentStore } from '@/content/contentStore';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { ApiErrorMapper } from '@/core/network/ApiErrorMapper';
import { ApiErrorModel } from '@/core/network/errorAnswers';
import { controllerOf } from '@/core/scopes/useController';
import { Box } from '@/core/storage/Box';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../../../sandbox/startSandbox';
import * as success from '../components/showRedemptionSuccess';
import { CatalogItem, CatalogItemRepository } from '../data/catalogItem';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import { DirectDepositController } from './DirectDepositController';
import { RedeemController } from './RedeemController';
import { RewardsController } from './RewardsController';

const sandbox = startSandbox();
const path = '/api/ac/v1/rewards/redeem';
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
const celebrate = jest.spyOn(success, 'showRedemptionSuccess').mockResolvedValue();
const closePage = jest.spyOn(router, 'pop').mockReturnValue(true);
const unknown = expect.stringContaining('We don’t know yet whether your rewards were redeemed.');

beforeEach(async () => {
  jest.clearAllMocks();
  await sandbox.signIn('jane_roe');
  LocalStorageService.saveClientProperties({
    canRedeemCashbackDirectDeposit: true,
    canRedeemStatementCredit: true,
    rewardsInfoRewardProgramType: ['Dollars'],
  });
});

/** The page as it is before "Continue", for a statement credit of all that there is. */
async function openRedemption() {
  const redemption = new RedeemController();
  await redemption.redeemable.get();
  redemption.choose('statementCredit');
  redemption.form.change({ isAgreed: true });
  return redemption;
}

const redeemed = async () => (await sandbox.received(path)).map(({ body }) => body);
const item = (rewardDollars: string, pointsRedeemed: string) =>
  expect.objectContaining({
    catalogOrderItems: [{ rewardItemNumber: 'STMTCR', quantity: '1', pointsRedeemed, rewardDollars }],
  });

it('redeems what the page says, once for two taps', async () => {
  const redemption = await openRedemption();
  redemption.changeAmount(1000);
  redemption.choose('statementCredit');
  await controllerOf(RewardsSummaryRepository).load();
  const taps = [redemption.goOn(), redemption.goOn()];
  // It is taken already.
  redemption.changeAmount(2000);
  await Promise.all(taps);
  await redemption.goOn();

  expect(await redeemed()).toEqual([item('10.0', '1000')]);
  expect([closePage.mock.calls, celebrate.mock.calls]).toEqual([[[]], [[undefined]]]);
  expect((await controllerOf(RewardsSummaryRepository).get()).value).toMatchObject({ amountEarned: 3250 });
});

it.each([
  { what: 'a refusal', answer: { path, status: 400 }, closes: false, told: expect.any(String) },
  { what: 'a fault of the bank', answer: { path, status: 500 }, closes: false, told: expect.any(String) },
  { what: 'a broken connection', answer: { path, status: 0 }, closes: true, told: unknown },
  { what: 'a gateway that gave up', answer: { path, status: 504 }, closes: true, told: unknown },
  {
    what: 'an excuse instead of the balance',
    answer: { path: '/api/ac/v1/rewards/transactions', body: { message: 'Please try again later.' } },
    closes: false,
    told: expect.stringContaining('technical'),
  },
  {
    what: 'no network beforehand',
    answer: { path: '/api/ac/v1/rewards/transactions', status: 0 },
    closes: false,
    told: expect.any(String),
  },
])('after $what the page closes: $closes', async ({ answer, closes, told }) => {
  const redemption = await openRedemption();
  await sandbox.answer({ ...answer, times: 1 });
  await redemption.goOn();

  expect(closePage.mock.calls).toEqual(closes ? [[]] : []);
  expect(showError.mock.calls).toEqual([[told, expect.any(String)]]);
  expect(redemption.form.values.isAgreed).toBe(true);
});

it('says why a deposit was refused, also when the editors have emptied the title for faults of the bank', async () => {
  const text = [{ id: 'circuit-breaker-dialog-title', plainText: '' }];
  Box.open('aemGlobalBox').set('common_dialogs_and_errors', { data: { screenByPath: { item: { text } } } });
  contentStore.reloadPage('commonDialogsAndErrors');
  const errorMessage = '<strong>Not with {{clientName}}</strong><p>Call {{clientCsPhone}}.</p>';
  const errorMessages = [ApiErrorModel.decode({ errorCode: '04711', errorMessage })];
  jest.replaceProperty(ApiErrorMapper, 'source', { ...ApiErrorMapper.source, errorMessages });
  LocalStorageService.saveClientProperties({ clientName: 'Harbor & Home' });
  await sandbox.answer({ path: `${path}-direct-deposit`, status: 400, body: { meta: { code: '04711' } } });
  const redemption = await openRedemption();
  await redemption.redeem('7001');

  expect(showError.mock.calls).toEqual([['Call {{clientCsPhone}}.', 'Not with Harbor & Home']]);
});

describe('while nobody knows what has become of a redemption', () => {
  const summary = () => controllerOf(RewardsSummaryRepository);
  const summaryPath = '/api/ac/v1/rewards/transactions';
  const lose = async (bankAccountId?: string) => {
    const redemption = await openRedemption();
    redemption.changeAmount(1000);
    await sandbox.answer({ path: bankAccountId ? `${path}-direct-deposit` : path, status: 0, times: 1 });
    await redemption.redeem(bankAccountId);
    await summary().load();
    expect(summary().isInDoubt).toBe(true);
  };

  it.each([
    { next: 'taken', status: undefined, left: 3250, certainAt: '22.5' },
    { next: 'refused', status: 400, left: 4250, certainAt: '32.5' },
  ])('waits for it when the next one is $next', async ({ status, left, certainAt }) => {
    await lose();
    jest.spyOn(question, 'askBeforeAnother').mockResolvedValueOnce(true);
    const next = await openRedemption();
    next.changeAmount(1000);
    if (status) await sandbox.answer({ path, status, times: 1 });
    await next.redeem();
    await summary().load();
    expect([controllerOf(RewardsController).balance, summary().isInDoubt]).toEqual([left, true]);

    await sandbox.answer({ path: summaryPath, body: { amountEarned: certainAt, pointRewardsTransactionList: [] } });
    await summary().load();
    expect(summary().isInDoubt).toBe(false);
  });

  it('finds a deposit in the activity, as it lowers the balance only days later', async () => {
    await lose('7001');
    const deposit = { transactionType: 'ACHS', totalDollars: '-10.0', totalPoints: '-1000' };
    await sandbox.answer({
      path: summaryPath,
      body: { amountEarned: '42.5', pointRewardsTransactionList: [deposit] },
    });
    await summary().load();
    expect(summary().isInDoubt).toBe(false);
  });
});

it('sends nothing when there is less than the page has said, and shows what there is', async () => {
  const redemption = await openRedemption();
  redemption.choose('directDeposit');
  await redemption.goOn();
  const balance = { amountEarned: '32.5', pointRewardsTransactionList: [] };
  await sandbox.answer({ path: '/api/ac/v1/rewards/transactions', body: balance, times: 1 });
  await redemption.redeem('7001');

  expect(await sandbox.received(`${path}-direct-deposit`)).toEqual([]);
  expect(showError.mock.calls).toEqual([['Your rewards balance has changed. Please check the amount.', 'Alert']]);
  expect([redemption.isDepositStep, redemption.amountError]).toEqual([false, expect.stringContaining('$32.50')]);
});

it('tells the measurements of a fraud check for a deposit as one of the rewards', async () => {
  const track = jest.spyOn(AdobeAnalyticsServices, 'adobeTrackAction');
  await sandbox.answer({ path: `${path}-direct-deposit`, status: 403, body: { meta: { code: '26002' } } });
  await (await openRedemption()).redeem('7001');

  expect(track).toHaveBeenCalledWith('Rewards', 'Show Red Path Error Event', expect.anything());
});

it.each([
  { type: 'Dollars', sent: [{ catalogOrderItems: [{ rewardItemNumber: 'CREDIT', pointsRedeemed: '8500' }] }] },
  // The page has said that it takes 4250 of them.
  { type: 'Points', sent: [] },
])('redeems $type for what the bank offers at that moment', async ({ type, sent }) => {
  LocalStorageService.saveClientProperties({ canRedeemStatementCredit: true, rewardsInfoRewardProgramType: [type] });
  const redemption = await openRedemption();
  const body = { rewardId: 'CREDIT', conversionRate: 0.005 };
  await sandbox.answer({ path: '/api/ac/v1/rewards/catalogItems', body, times: 1 });
  await redemption.goOn();

  expect(await redeemed()).toMatchObject(sent);
});

it.each([
  { body: { message: 'Please try again later.' } },
  // Its points may be worth something else than those of the item from before.
  { body: { rewardId: 'CREDIT' } },
])('redeems nothing while the bank does not say what a point is worth, and lets people try again: %j', async answer => {
  LocalStorageService.saveClientProperties({
    canRedeemStatementCredit: true,
    rewardsInfoRewardProgramType: ['Points'],
  });
  const redemption = await openRedemption();
  await sandbox.answer({ path: '/api/ac/v1/rewards/catalogItems', ...answer, times: 1 });
  await redemption.goOn();
  await redemption.goOn();

  expect(await redeemed()).toEqual([item('42.5', '4250')]);
});

it.each([{ status: 500 }, { body: { conversionRate: 0.01 } }, { body: { rewardId: 'STMTCR' } }])(
  'deposits dollars without the item of the catalogue, which only a statement credit needs whole: %j',
  async answer => {
    await sandbox.answer({ path: '/api/ac/v1/rewards/catalogItems', ...answer });
    const redemption = await openRedemption();
    expect(redemption.redeemable.value).toBe(true);
    await redemption.goOn();
    expect(showError).toHaveBeenCalledTimes(1);

    redemption.choose('directDeposit');
    await redemption.redeem('7001');
    expect(await sandbox.received(`${path}-direct-deposit`)).toHaveLength(1);
    expect(await redeemed()).toEqual([]);
  },
);

it('takes an excuse of the bank for no answer, not for somebody without a bank account', async () => {
  const body = { message: 'Please try again later.' };
  await sandbox.answer({ path: '/api/ac/v1/rewards/direct-deposit-accounts', body });

  expect((await new RedeemController().accounts.load()).isRight()).toBe(false);
});

it.each([
  ['Catalog toggle', true, 'catalog'],
  ['Catalog', false, undefined],
  ['Points', true, undefined],
])('begins a programme of the type "%s", with a catalogue: %j, with %j', (type, canRedeemCatalog, way) => {
  LocalStorageService.saveClientProperties({ canRedeemCatalog, rewardsInfoRewardProgramType: [type] });
  expect(new RedeemController().form.values.way).toBe(way);
});

it('shows all that there is for the catalogue, and keeps the amount that was typed for money', async () => {
  const redemption = await openRedemption();
  redemption.editAmount();
  redemption.changeAmount(1000);
  redemption.choose('catalog');
  expect([redemption.amount, redemption.isTyping]).toEqual([4250, false]);
  redemption.choose('statementCredit');
  expect(redemption.amount).toBe(1000);
});

it('says why an amount was refused until somebody changes it', async () => {
  const redemption = await openRedemption();
  redemption.changeAmount(100);
  await redemption.goOn();
  redemption.setTyping(true);
  expect(redemption.amountError).toContain('The minimum redemption amount is $5.00.');
  redemption.changeAmount(200);
  expect(redemption.amountError).toBeUndefined();
});

it('credits no more than is owed, but deposits it', async () => {
  const redemption = await openRedemption();
  const { value } = controllerOf(AccountSummaryCache);
  if (value) {
    controllerOf(AccountSummaryCache).show({ ...value, payment: { ...value.payment, lastStatementBalance: 4000 } });
  }
  await redemption.goOn();
  expect([redemption.form.errors.amount, await redeemed()]).toEqual([
    expect.stringContaining('more than your statement balance'),
    [],
  ]);
  redemption.choose('directDeposit');
  expect(redemption.amountError).toBeUndefined();
});

it('asks again for the worth of a point, and offers no money without it', async () => {
  LocalStorageService.saveClientProperties({
    canRedeemStatementCredit: true,
    rewardsInfoRewardProgramType: ['Points'],
  });
  controllerOf(CatalogItemRepository).show(CatalogItem.decode({ conversionRate: 0 }));
  await sandbox.answer({ path: '/api/ac/v1/rewards/catalogItems', body: { rewardId: 'STMTCR' }, times: 1 });
  const redemption = new RedeemController();
  expect((await redemption.redeemable.load()).isRight()).toBe(false);
  expect((await redemption.redeemable.load()).isRight()).toBe(true);
  expect(redemption.maximumAmount).toBe(4250);
});

it('deposits to the account on the page only, and to none that the bank lists no more', async () => {
  await controllerOf(SharedDataRepository).get();
  const redemption = await openRedemption();
  redemption.choose('directDeposit');
  await redemption.accounts.get();
  const deposit = new DirectDepositController(redemption);
  const stopFollowing = deposit.followAccounts();
  deposit.form.change({ bankAccountId: '7002', isAgreed: true });

  const { value } = redemption.accounts;
  redemption.accounts.show({ accounts: value?.accounts.slice(2) ?? [], hasPaymentRestriction: false });
  await deposit.submit();
  expect(await sandbox.received(`${path}-direct-deposit`)).toEqual([]);
  if (value) redemption.accounts.show(value);
  deposit.form.change({ bankAccountId: '7002' });
  await deposit.submit();
  stopFollowing();

  const body = { bankAccountId: '7002', amountToRedeem: 42.5, bankAccountOwner: 'Jane Roe' };
  expect(await sandbox.received(`${path}-direct-deposit`)).toMatchObject([{ body }]);
});

it('lets nobody choose an account while the one comes that was added on the way, which is chosen then', async () => {
  const redemption = await openRedemption();
  await redemption.accounts.get();
  const deposit = new DirectDepositController(redemption);
  jest.spyOn(RewardsRoutes, 'pushAddAccountDialog').mockResolvedValueOnce(true);
  await sandbox.answer({ path: '/api/ac/v1/rewards/direct-deposit-accounts', delayMs: 300 });

  const adding = deposit.addAccount();
  await waitFor(() => expect(OverlayRegistry.isBusy).toBe(true));
  await adding;
  expect(OverlayRegistry.isBusy).toBe(false);
});

it.each([
  [0, 'Oops. Please enter an amount to redeem your cash back.'],
  [499, 'Oops. The minimum redemption amount is $5.00. Please enter a valid amount.'],
  [500, undefined],
  [4250, undefined],
  [4251, 'Oops. The maximum redemption amount is $42.50. Please enter a valid amount.'],
])('says of %i cents: %j', async (amount, error) => {
  const redemption = await openRedemption();
  redemption.changeAmount(amount);
  expect(redemption.amountError).toBe(error);
});
