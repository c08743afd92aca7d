import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { spokenDigits } from '@/core/util/formatting/speech';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { PaymentPage } from '@/features/payments/components/PaymentPage';
import type { BalanceTransferDetailArgs } from '@/navigation/destinations/BalanceTransferRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { BalanceTransferStatusLabel } from '../components/BalanceTransferStatusLabel';
import type { BalanceTransferHistoryItem } from '../data/balanceTransferHistory';
import { historyDetailTexts as texts } from '../texts/historyTexts';

/** One transfer that was asked for, and how it can be cancelled as long as that is possible. */
export const BalanceTransferHistoryDetailPage = observer(function BalanceTransferHistoryDetailPage(
  props: PageProps<BalanceTransferDetailArgs>,
) {
  const { transfer } = props.extra;
  const { bankName, accountNoEndingIn, status, requestedDate } = transfer;
  // The bank takes a cancellation until New York's day ends.
  const canStillCancel = status === 'requested' && requestedDate >= EasternTime.today();
  const Details = status === 'cancelled' ? CancelledDetails : TransferDetails;
  useTrackedPage('Balance Transfer History Detail', { loggedIn: true });
  return (
    <PaymentPage title={texts.title} onBack={() => router.pop()}>
      <WhiteCard>
        <View>
          <View style={styles.bank}>
            <AppText role="heading" aria-level={2} token="headline9" style={styles.name}>
              {bankName}
            </AppText>
            <AppText token="bodyText1" aria-label={spokenDigits(accountNoEndingIn)}>
              {`• ${accountNoEndingIn}`}
            </AppText>
          </View>
          <BalanceTransferStatusLabel status={status} />
        </View>
        <Details transfer={transfer} />
      </WhiteCard>
      {canStillCancel ? <DesignHtmlText html={ContentPlaceholders.fill(texts.howToCancel)} token="bodyText1" /> : null}
    </PaymentPage>
  );
});

interface DetailsProps {
  transfer: BalanceTransferHistoryItem;
}

const CancelledDetails = observer(function CancelledDetails({ transfer }: DetailsProps) {
  const { requestedDate, amount, transferFee, totalAmount } = transfer;
  return (
    <>
      <DetailRow label={texts.date} spoken={formatLongDate(requestedDate)}>
        {formatDateMmDdYyyy(requestedDate)}
      </DetailRow>
      <DetailRow label={texts.amount}>{formatCurrency(amount)}</DetailRow>
      <DetailRow label={texts.fee}>{formatCurrency(transferFee)}</DetailRow>
      <DetailRow label={texts.total}>{formatCurrency(totalAmount)}</DetailRow>
    </>
  );
});

const TransferDetails = observer(function TransferDetails({ transfer }: DetailsProps) {
  const { amount, bankName, promoApr, transferFee, promoMonths } = transfer;
  return (
    <>
      <DetailRow label={texts.amount}>{formatCurrency(amount)}</DetailRow>
      <DetailRow label={texts.bankName}>{bankName}</DetailRow>
      {promoApr === null ? null : <DetailRow label={texts.rate}>{rateText(promoApr)}</DetailRow>}
      <DetailRow label={texts.balanceTransferFee}>{formatCurrency(transferFee)}</DetailRow>
      <DetailRow label={texts.duration}>{`${promoMonths} ${texts.months}`}</DetailRow>
    </>
  );
});

/** "0.0%", "3.99%" */
const rateText = (percent: number) => `${Number.isInteger(percent) ? percent.toFixed(1) : percent}%`;

const styles = StyleSheet.create({
  bank: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flex: 1 },
});
