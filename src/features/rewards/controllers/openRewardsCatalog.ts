import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';

/** Leads to the partner's catalogue, where rewards are chosen for points. */
export const openRewardsCatalog = () => RewardsRoutes.pushRedeem();
