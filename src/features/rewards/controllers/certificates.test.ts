import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { RewardCertificate, RewardCertificatesRepository } from '../data/rewardCertificates';
import { RewardsProperties, RewardsPropertiesRepository } from '../data/rewardsProperties';
import { certificateHistoryTexts } from '../texts/certificateTexts';
import { pastCertificates, sortPastCertificates, usableCertificates } from './certificates';

const sandbox = startSandbox();

const certificates = [
  { certificateNo: 'used', redeemed: true, expired: true, fulfillDate: '2024-03-05', rewardAmt: 10 },
  { certificateNo: 'expired', expired: true, fulfillDate: '2024-05-01', rewardAmt: 5 },
  { certificateNo: 'good', fulfillDate: '2024-06-01', rewardAmt: 25 },
].map(RewardCertificate.decode);

const numbersOf = (found: readonly RewardCertificate[]) => found.map(({ certificateNo }) => certificateNo).join(' ');

it.each([
  [{}, 'used expired'],
  [{ enableDisplayExpiredCert: false }, 'used'],
  [{ enableDisplayExpiredCert: false, enableDisplayRedeemedCert: false }, ''],
])('with %j the history has "%s"', (properties, numbers) => {
  controllerOf(RewardsPropertiesRepository).show(RewardsProperties.decode(properties));
  expect(numbersOf(pastCertificates(certificates))).toBe(numbers);
  expect(numbersOf(usableCertificates(certificates))).toBe('good');
});

it('takes an answer without a list for none', async () => {
  await sandbox.signIn();
  await sandbox.answer({ path: '/api/ac/v1/rewards/certificates', body: {} });
  expect((await new RewardCertificatesRepository().get()).value).toEqual([]);
});

it('sorts the history as its options say', () => {
  const orders = certificateHistoryTexts.sortOptions.map(({ label }, option) => [
    label,
    numbersOf(sortPastCertificates(certificates, option)),
  ]);
  expect(orders).toEqual([
    ['Sort by Most Recent Date', 'good expired used'],
    ['Sort by Oldest Date', 'used expired good'],
    ['Sort by Dollars - High to Low', 'good used expired'],
    ['Sort by Dollars - Low to High.', 'expired used good'],
  ]);
});
