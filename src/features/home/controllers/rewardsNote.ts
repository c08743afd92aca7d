import { controllerOf } from '@/core/scopes/useController';
import { RewardsController } from '@/features/rewards/controllers/RewardsController';
import { RewardsSummaryRepository } from '@/features/rewards/data/rewardsSummary';

/** Why there is nothing to redeem. Call it while drawing. */
export function rewardsNote(): 'none' | 'redeemed' | 'negative' | undefined {
  const { balance } = controllerOf(RewardsController);
  const hasActivity = !!controllerOf(RewardsSummaryRepository).value?.pointRewardsTransactionList.length;
  if (balance === 0) return hasActivity ? 'redeemed' : 'none';
  return balance !== null && balance < 0 && hasActivity ? 'negative' : undefined;
}
