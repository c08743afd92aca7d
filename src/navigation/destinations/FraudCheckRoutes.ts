import type { FraudPathType } from '@/core/network/FraudPathType';
import { router } from '../Router';

export interface FraudCheckRouteArgs {
  /** Empty when the bank did not say to which phone it writes. */
  mobilePhoneLastFour: string;
}

const path = '/sentiq-verify-identity';

/** The pages by which cardholders prove who they are. */
export const FraudCheckRoutes = {
  /** Gives what the bank finds; undefined when the cardholder has given up. */
  pushVerifyIdentity: (args: FraudCheckRouteArgs) => router.push<FraudPathType>(path, args),
  /** Gives what the bank finds once the link was followed. */
  pushWaiting: (args: FraudCheckRouteArgs) => router.push<FraudPathType>(`${path}/waiting`, args),
  /** True when a new link is on its way. */
  pushLinkExpired: () => router.push<boolean>(`${path}/sentiq-verification-link-expired`),
};
