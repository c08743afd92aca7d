import { observer } from 'mobx-react-lite';
import { AmountRow } from '@/components/lists/AmountRow';
import { fillText } from '@/content/placeholders/fillValues';
import { formatDate } from '@/core/util/dates/formatDate';
import { formatDollars } from '@/core/util/formatting/money';
import type { RewardCertificate } from '../data/rewardCertificates';
import { certificateHistoryTexts as texts } from '../texts/certificateTexts';

/** A certificate that was used or has expired, and when. */
export const CertificateHistoryRow = observer(function CertificateHistoryRow(props: {
  certificate: RewardCertificate;
}) {
  const { redeemed, redeemDate, expireDate, fulfillDate, rewardAmt } = props.certificate;
  const [words, day] = redeemed ? [texts.usedOn, redeemDate] : [texts.expiredOn, expireDate];
  return (
    <AmountRow
      title={fillText(words, { formattedDate: formatDate(day, 'M/d/y') })}
      note={fillText(texts.fulfilledOn, { formattedFulfillDate: formatDate(fulfillDate, 'M/d/y') })}
      amount={fillText(texts.amount, { rewardCertificateAmount: formatDollars(rewardAmt ?? 0).slice(1) })}
    />
  );
});
