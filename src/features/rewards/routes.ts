import { showTodaysWords } from '@/components/consent/showTodaysWords';
import type { Route } from '@/navigation/Route';
import { AddRewardAccountPage } from './screens/AddRewardAccountPage';
import { CertificateHistoryPage } from './screens/CertificateHistoryPage';
import { RecentRewardActivityPage } from './screens/RecentRewardActivityPage';
import { RedeemRewardsPage } from './screens/RedeemRewardsPage';
import { RewardActivityDetailPage } from './screens/RewardActivityDetailPage';
import { RewardProgramDetailsPage } from './screens/RewardProgramDetailsPage';
import { RewardsCertificatesPage } from './screens/RewardsCertificatesPage';
import { RewardsLandingPage } from './screens/RewardsLandingPage';

export const rewardsRoutes: Route[] = [
  { path: '/rewards', page: () => RewardsLandingPage },
  {
    path: '/rewards/reward-redeem',
    page: () => RedeemRewardsPage,
    isSwiped: true,
    prepare: () => showTodaysWords('redemption'),
  },
  { path: '/rewards/reward-redeem/reward-add-account-dialog', page: () => AddRewardAccountPage },
  { path: '/rewards/reward-program-details', page: () => RewardProgramDetailsPage },
  { path: '/rewards/rewards-activity-detail', page: () => RewardActivityDetailPage, needsExtra: true },
  { path: '/rewards/recent-reward-certificate', page: () => CertificateHistoryPage },
  { path: '/rewards/rewards-certificates', page: () => RewardsCertificatesPage },
  { path: '/rewards/recent-reward-activity', page: () => RecentRewardActivityPage },
];
