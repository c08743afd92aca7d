/*
 * Opens the reward pages, each by a push, so that the page on show stays below. Only the activity
 * detail hands over an extra, and only the dialog is typed to give a boolean back to whoever
 * awaits its push.
 */
import type { RewardTransaction } from '@/features/rewards/data/rewardsSummary';
import { router } from '../Router';

export const RewardsRoutes = {
  pushRedeem: () => router.push('/rewards/reward-redeem'),
  pushAddAccountDialog: () => router.push<boolean>('/rewards/reward-redeem/reward-add-account-dialog'),
  pushProgramDetails: () => router.push('/rewards/reward-program-details'),
  /** The extra is the reward transaction itself. */
  pushActivityDetail: (transaction: RewardTransaction) => router.push('/rewards/rewards-activity-detail', transaction),
  pushCertificateHistory: () => router.push('/rewards/recent-reward-certificate'),
  pushRewardsCertificates: () => router.push('/rewards/rewards-certificates'),
  pushRecentRewardActivity: () => router.push('/rewards/recent-reward-activity'),
};
