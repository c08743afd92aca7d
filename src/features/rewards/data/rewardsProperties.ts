import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { getClientProperties } from '@/core/brand/clientProperties';
import { Fetched } from '@/core/network/Fetched';
import { flag, orElse, type RecordOf, record } from '@/core/records/record';

/** What the brand shows of its certificates. */
export const RewardsProperties = record('RewardsProperties', {
  enableDisplayRedeemedCert: orElse(flag(), true),
  enableDisplayExpiredCert: orElse(flag(), true),
  enableRewardsCertBarCodeImage: flag(),
  enableRewardsCertPinNo: flag(),
});
export type RewardsProperties = RecordOf<typeof RewardsProperties>;

const getRewardsProperties = async () => {
  const names = Object.keys(RewardsProperties.empty);
  const answer = await getClientProperties(CurrentBrand.privateSiteName, names, RewardsProperties);
  return answer.map(RewardsProperties.decode);
};

export class RewardsPropertiesRepository extends Fetched<RewardsProperties> {
  static readonly lifetime = 'session';

  constructor() {
    super(getRewardsProperties);
  }
}
