import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { showRedemptionSuccess } from '../components/showRedemptionSuccess';
import { trackRewards } from './trackRewards';

/** Redeems money: the whole way from "Redeem" on. */
export async function startRedemption() {
  trackRewards('Reward Redemption Started');
  if ((await RewardsRoutes.pushRedeem()) === false) await showRedemptionSuccess();
}
