import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { trackRewards } from './trackRewards';

/** Redeems money: the whole way from "Redeem" on. */
export function startRedemption() {
  trackRewards('Reward Redemption Started');
  void RewardsRoutes.pushRedeem();
}
