import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { BillingCycle } from '../data/transactions';
import { transactionsPageTexts as texts } from '../texts/transactionsPageTexts';

/** What the open billing cycle has brought. */
export const TransactionsSummaryCard = observer(function TransactionsSummaryCard({ cycle }: { cycle: BillingCycle }) {
  return (
    <WhiteCard>
      <AppText role="heading" token="headline9">
        {texts.summaryTitle}
      </AppText>
      <SummaryAmountBlock kind="pending" count={cycle.totalNoOfPending} amount={cycle.totalPendingAmount} />
      <SummaryAmountBlock kind="posted" count={cycle.totalNoOfPosted} amount={cycle.totalPostedAmount} />
      <DesignHtmlText html={texts.summaryNote} token="bodyText2" />
    </WhiteCard>
  );
});

interface SummaryAmountBlockProps {
  kind: 'pending' | 'posted';
  count: number;
  amount: number;
}

const SummaryAmountBlock = observer(function SummaryAmountBlock({ kind, count, amount }: SummaryAmountBlockProps) {
  return (
    <View accessible style={styles.block}>
      <View style={styles.words}>
        <AppText token="bodyText1" weight={600} letterSpacing={0}>
          {texts[`${kind}Amount`]}
        </AppText>
        <AppText token="bodyText2" color={colors.textGrey}>
          {`${count} ${count === 1 ? texts[`${kind}Transaction`] : texts[`${kind}Transactions`]}`}
        </AppText>
      </View>
      <AppText token="headline7" letterSpacing={-0.2}>
        {formatCurrency(amount)}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: colors.lineGrey,
  },
  words: { flex: 1 },
});
