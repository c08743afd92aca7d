import { router } from '../Router';

export interface AddRewardAccountArgs {
  isPaymentListEmpty: boolean;
}

export const RewardsRoutes = {
  pushRedeem: <T>() => router.push<T>('/rewards/reward-redeem'),
  pushAddAccountDialog: (args: AddRewardAccountArgs) =>
    router.push('/rewards/reward-redeem/reward-add-account-dialog', args),
  pushProgramDetails: () => router.push('/rewards/reward-program-details'),
  /** The extra is the reward transaction itself. */
  pushActivityDetail: (transaction: object) => router.push('/rewards/rewards-activity-detail', transaction),
  /** The extra is the list itself. */
  pushCertificateHistory: (certificates: readonly object[]) =>
    router.push('/rewards/recent-reward-certificate', certificates),
  pushRewardsCertificates: () => router.push('/rewards/rewards-certificates'),
  pushRecentRewardActivity: () => router.push('/rewards/recent-reward-activity'),
};
