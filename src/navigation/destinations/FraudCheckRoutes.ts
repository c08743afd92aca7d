import { router } from '../Router';

export interface FraudCheckRouteArgs {
  /** Empty when the bank did not say to which phone it writes. */
  mobilePhoneLastFour: string;
}

const path = '/sentiq-verify-identity';

export const FraudCheckRoutes = {
  pushVerifyIdentity: <T>(args: FraudCheckRouteArgs) => router.push<T>(path, args),
  pushWaiting: <T>() => router.push<T>(`${path}/waiting`),
  pushLinkExpired: <T>() => router.push<T>(`${path}/sentiq-verification-link-expired`),
};
