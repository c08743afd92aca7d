import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { trackRewards } from './leaveApp';

/** Redeems money: the whole way from "Redeem" on. */
export async function startRedemption() {
  trackRewards('Reward Redemption Started');
  await RewardsRoutes.pushRedeem();
}
