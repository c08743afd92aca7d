import type { Route } from '@/navigation/Route';
import { AddRewardAccountPage } from './screens/AddRewardAccountPage';
import { RedeemRewardsPage } from './screens/RedeemRewardsPage';

export const rewardsRoutes: Route[] = [
  { path: '/rewards', title: 'Rewards' },
  { path: '/rewards/reward-redeem', page: () => RedeemRewardsPage },
  { path: '/rewards/reward-redeem/reward-add-account-dialog', page: () => AddRewardAccountPage },
  { path: '/rewards/reward-program-details', title: 'Rewards Details' },
  { path: '/rewards/rewards-activity-detail', title: 'Reward activity details', needsExtra: true },
  { path: '/rewards/recent-reward-certificate', title: 'Certificate history', needsExtra: true },
  { path: '/rewards/rewards-certificates', title: 'Reward certificates' },
  { path: '/rewards/recent-reward-activity', title: 'Rewards Activity' },
];
