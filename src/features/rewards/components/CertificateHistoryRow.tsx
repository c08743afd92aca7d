import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { fillText } from '@/content/placeholders/fillValues';
import { formatDate } from '@/core/util/dates/formatDate';
import { formatDollars } from '@/core/util/formatting/money';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { certificateHistoryTexts as texts } from '../certificateTexts';
import type { RewardCertificate } from '../data/rewardCertificates';

/** A certificate that was used or has expired, and when. */
export const CertificateHistoryRow = observer(function CertificateHistoryRow(props: {
  certificate: RewardCertificate;
}) {
  const { redeemed, redeemDate, expireDate, fulfillDate, rewardAmt } = props.certificate;
  const [words, day] = redeemed ? [texts.usedOn, redeemDate] : [texts.expiredOn, expireDate];
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <AppText token="bodyText1" weight={600} letterSpacing={0}>
          {fillText(words, { formattedDate: formatDate(day, 'M/d/y') })}
        </AppText>
        <AppText token="bodyText2" color={colors.textGrey}>
          {fillText(texts.fulfilledOn, { formattedFulfillDate: formatDate(fulfillDate, 'M/d/y') })}
        </AppText>
      </View>
      <AppText token="headline10" letterSpacing={0}>
        {fillText(texts.amount, { rewardCertificateAmount: formatDollars(rewardAmt ?? 0).slice(1) })}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lineGrey,
    backgroundColor: colors.white,
  },
  words: { flex: 1, gap: 2 },
});
