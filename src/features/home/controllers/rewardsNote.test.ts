import { controllerOf } from '@/core/scopes/useController';
import { RewardsSummary, RewardsSummaryRepository } from '@/features/rewards/data/rewardsSummary';
import { rewardsNote } from './rewardsNote';

it.each([
  [42.5, 2, undefined],
  [0, 0, 'none'],
  [0, 2, 'redeemed'],
  [-3, 2, 'negative'],
  [null, 2, undefined],
])('says of %j with %i activities: %s', (amountEarned, activityCount, note) => {
  const pointRewardsTransactionList = Array(activityCount).fill({});
  const summary = RewardsSummary.decode({ amountEarned, pointRewardsTransactionList });
  controllerOf(RewardsSummaryRepository).show(summary);
  expect(rewardsNote()).toBe(note);
});
