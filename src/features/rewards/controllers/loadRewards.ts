import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { RewardsSummaryRepository } from '../data/rewardsSummary';

/** Asks for the rewards anew, and whether the bank can tell them again: until then nobody can redeem any. */
export function loadRewards() {
  void controllerOf(AccountSummaryCache).load();
  return controllerOf(RewardsSummaryRepository).load();
}
