import { keptAnswerOrNothing } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { calendarDate, flag, listOf, optionalCents, type RecordOf, record, text } from '@/core/records/record';

/** Stands for money at the till. Its number and PIN are as good as that: they belong in no log. */
export const RewardCertificate = record('RewardCertificate', {
  certificateNo: text(),
  pinCode: text(),
  rewardAmt: optionalCents(),
  fulfillDate: calendarDate(),
  expireDate: calendarDate(),
  redeemDate: calendarDate(),
  expired: flag(),
  redeemed: flag(),
});
export type RewardCertificate = RecordOf<typeof RewardCertificate>;

const RewardCertificatesAnswer = record('RewardCertificatesAnswer', {
  rewardsCertificateList: listOf(RewardCertificate),
});

const getRewardCertificates = async () => {
  const answer = await api.get('/rewards/certificates', keptAnswerOrNothing(RewardCertificatesAnswer));
  return answer.map(({ rewardsCertificateList }) => rewardsCertificateList);
};

export class RewardCertificatesRepository extends Fetched<readonly RewardCertificate[]> {
  static readonly lifetime = 'session';

  constructor() {
    super(getRewardCertificates);
  }
}
