import type { FraudCheckRouteArgs } from '@/navigation/destinations/FraudCheckRoutes';

const phone: FraudCheckRouteArgs = { mobilePhoneLastFour: '1234' };

/** For tests: what the pages cannot be shown without, by path. */
export const signInExtras = {
  '/sentiq-verify-identity': phone,
  '/sentiq-verify-identity/waiting': phone,
};
