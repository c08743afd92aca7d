import { controllerOf } from '@/core/scopes/useController';
import { compareDays } from '@/core/util/dates/compareDays';
import type { RewardCertificate } from '../data/rewardCertificates';
import { RewardsProperties, RewardsPropertiesRepository } from '../data/rewardsProperties';

type Certificates = readonly RewardCertificate[];
type Comparison = (a: RewardCertificate, b: RewardCertificate) => number;

/** Those that can still be used. */
export const usableCertificates = (certificates: Certificates): Certificates =>
  certificates.filter(({ redeemed, expired }) => !redeemed && !expired);

/** Those that were used or have expired, as far as the brand shows them. Call it while drawing. */
export function pastCertificates(certificates: Certificates = []): Certificates {
  const brand = controllerOf(RewardsPropertiesRepository).value ?? RewardsProperties.empty;
  return certificates.filter(
    ({ redeemed, expired }) =>
      (redeemed && brand.enableDisplayRedeemedCert) || (expired && brand.enableDisplayExpiredCert),
  );
}

const byDay = (day: 'fulfillDate' | 'expireDate'): Comparison => {
  return (a, b) => compareDays(a[day] ?? '', b[day] ?? '');
};
const byAmount: Comparison = (a, b) => (a.rewardAmt ?? 0) - (b.rewardAmt ?? 0);
const reversed =
  (compare: Comparison): Comparison =>
  (a, b) =>
    compare(b, a);

/** In the order of the options that people have: newest, oldest, highest and lowest first. */
const comparisons = [reversed(byDay('fulfillDate')), byDay('fulfillDate'), reversed(byAmount), byAmount];

/** An option that we don't know changes nothing. */
export const sortPastCertificates = (certificates: Certificates, option = 0): Certificates =>
  [...certificates].sort(comparisons[option] ?? (() => 0));

/** What is good for longest comes first. */
export const sortUsableCertificates = (certificates: Certificates): Certificates =>
  [...certificates].sort(reversed(byDay('expireDate')));
