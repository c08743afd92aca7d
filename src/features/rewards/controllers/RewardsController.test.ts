import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { CatalogItem, CatalogItemRepository } from '../data/catalogItem';
import { RewardsSummary, RewardsSummaryRepository } from '../data/rewardsSummary';
import { RewardsController } from './RewardsController';

const sandbox = startSandbox();

it.each([
  ['Dollars', '42.5', 0.01, '$42.50', 4250],
  // Half a cent is not covered.
  ['Dollars', '17.375', 0.01, '$17.37', 1737],
  ['Dollars', '17.38', 0.01, '$17.38', 1738],
  ['Points', 4250, 0.01, '4,250 points', 4250],
  ['catalog', 333, 0.005, '333 points', 166],
  // A point whose worth is not known is worth no dollar.
  ['Points', 4250, undefined, '4,250 points', undefined],
  ['Points', 4250, 0, '4,250 points', undefined],
])('of %s %j at %j a point it shows %j and offers %j cents', (programType, balance, conversionRate, text, cents) => {
  LocalStorageService.saveClientProperties({ rewardsInfoRewardProgramType: [programType] });
  const field = programType === 'Dollars' ? 'amountEarned' : 'currentTotalPointsAvailable';
  controllerOf(RewardsSummaryRepository).show(RewardsSummary.decode({ [field]: balance }));
  controllerOf(CatalogItemRepository).show(CatalogItem.decode({ conversionRate }));

  const { balanceText, redeemableAmount } = controllerOf(RewardsController);
  expect([balanceText, redeemableAmount]).toEqual([text, cents]);
});

it.each([
  { activity: [], account: { rewardsCallStatus: true }, text: '$0.00' },
  { activity: [], account: { rewardsCallStatus: false }, text: '' },
  { activity: [], account: { rewards: { amountEarned: 42.5 } }, text: '' },
  { activity: [], account: undefined, text: '' },
  { activity: [{ transactionType: 'PR' }], account: { rewardsCallStatus: true }, text: '' },
])('counts a balance that the bank does not name as none only before the first reward: %j', example => {
  const { activity, account, text } = example;
  LocalStorageService.saveClientProperties({ rewardsInfoRewardProgramType: ['Dollars'] });
  if (account) controllerOf(AccountSummaryCache).show(AccountSummaryModel.decode(account));
  controllerOf(RewardsSummaryRepository).show(RewardsSummary.decode({ pointRewardsTransactionList: activity }));
  expect(controllerOf(RewardsController).balanceText).toBe(text);
});

it.each([
  [{ totalDollars: '1.68', totalPoints: '' }, '$42.50'],
  [{ totalDollars: '1.68' }, ''],
])('knows the balance beside points that are no number, but not beside none: %j', async (entry, text) => {
  await sandbox.signIn();
  const body = { amountEarned: '42.5', pointRewardsTransactionList: [entry] };
  await sandbox.answer({ path: '/api/ac/v1/rewards/transactions', body });
  await controllerOf(RewardsSummaryRepository).load();
  expect(controllerOf(RewardsController).balanceText).toBe(text);
});

it('redeems no less than a cent where the bank sets no least amount', () => {
  controllerOf(CatalogItemRepository).show(CatalogItem.decode({ minimumRedeemableRewardAmount: 0 }));
  expect(controllerOf(RewardsController).minimumAmount).toBe(1);
});
