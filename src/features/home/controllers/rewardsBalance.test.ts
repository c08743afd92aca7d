import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { RewardsSummary } from '@/features/rewards/data/rewardsSummary';
import { rewardsBalance } from './rewardsBalance';

const [money, points] = ['Dollars', 'Points'];

it.each([
  [money, 42.5, 2, { amountText: '$42.50' }],
  [money, 0, 0, { amountText: '$0.00', note: 'none' }],
  [money, 0, 2, { amountText: '$0.00', note: 'redeemed' }],
  [money, -3, 2, { amountText: '-$3.00', note: 'negative' }],
  [money, null, 2, { amountText: '' }],
  [points, 4250, 2, { amountText: '4,250 points' }],
])('says of %s %j with %i activities %j', (programType, balance, activityCount, said) => {
  LocalStorageService.saveClientProperties({ rewardsInfoRewardProgramType: [programType] });
  const rewards = programType === money ? { amountEarned: balance } : { currentTotalPointsAvailable: balance };
  controllerOf(AccountSummaryCache).show(AccountSummaryModel.decode({ rewards }));

  const pointRewardsTransactionList = Array(activityCount).fill({ totalDollars: '1', totalPoints: '1' });
  expect(rewardsBalance(RewardsSummary.decode({ pointRewardsTransactionList }))).toEqual(said);
});
