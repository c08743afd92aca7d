import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { colors } from '@/design-system/theme/colors';
import { fillOffer, fillOfferHtml } from '../controllers/fillOffer';
import type { ReviewedTransfer } from '../controllers/NewBalanceTransfer';
import type { BalanceTransferOffer } from '../data/balanceTransferOffers';
import { reviewTexts as texts } from '../texts/transferStepTexts';

interface BalanceTransferSummaryBoxProps {
  reviewed: ReviewedTransfer;
  offer: BalanceTransferOffer;
  /** HTML. */
  terms: string;
}

/** The terms of the offer, and what this transfer costs. */
export const BalanceTransferSummaryBox = observer(function BalanceTransferSummaryBox({
  reviewed,
  offer,
  terms,
}: BalanceTransferSummaryBoxProps) {
  const { amount, transferFee, totalAmount } = reviewed;
  return (
    <WhiteCard>
      <DesignHtmlText html={fillOfferHtml(terms, offer)} token="bodyText1" hasMargins />
      <View style={styles.line} />
      <DetailRow label={texts.amount}>{formatCurrency(amount)}</DetailRow>
      <DetailRow label={texts.fee}>{formatCurrency(transferFee, { keepZeroDecimals: false })}</DetailRow>
      <DetailRow label={texts.rate}>{fillOffer(texts.rateValue, offer)}</DetailRow>
      <DetailRow label={texts.total}>{formatCurrency(totalAmount)}</DetailRow>
    </WhiteCard>
  );
});

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: colors.lineGrey } });
