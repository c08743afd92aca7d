import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { DetailRow } from '@/components/lists/DetailRow';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { formatDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { TransactionDetailArgs } from '@/navigation/destinations/HomeRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { transactionDetailTexts as texts, transactionCategoryLabel } from '../texts/transactionDetailTexts';

/** What the bank knows about one transaction. */
export const TransactionDetailPage = observer(function TransactionDetailPage({
  extra: { transaction },
}: PageProps<TransactionDetailArgs>) {
  const { amount, description, isPending, location, tranDate, effPostedDate, tranCategory } = transaction;
  const category = tranCategory.trim();
  const isPayment = category === 'PYMT';
  const isPurchase = category === 'PRCH' || category === 'pendingTransactions';
  const type = transactionCategoryLabel(category);
  useTrackedPage('Transactions Details', { loggedIn: true });

  return (
    <PageFrame header={<AccountHeaderBanner onBack={() => router.pop()} />}>
      <View>
        <AppText role="heading" token="headline6">
          {location.addressLine1 || description}
        </AppText>
        <AppText token="headline6" letterSpacing={0} color={amount < 0 ? colors.creditGreen : undefined}>
          {formatCurrency(amount)}
        </AppText>
      </View>
      <View>
        <Row label={isPayment ? texts.transactionDetailsPaymentDateLabel : texts.transactionDateText}>
          {formatDay(tranDate)}
        </Row>
        {isPending || isPayment ? null : (
          <Row label={texts.transactionDetailsPostedText}>
            {formatDay(effPostedDate) || texts.transactionDetailsPendingText}
          </Row>
        )}
        {type && !isPayment ? <Row label={texts.transactionTypeLabel}>{type}</Row> : null}
        <Row label={isPurchase ? texts.transactionMerchantDetailsSubheadText : texts.transactionDetailsSubheadText}>
          {description}
        </Row>
      </View>
      <DesignHtmlText testID="transactionDisclosureText" token="bodyText1" html={texts.transactionDisclosureText} />
    </PageFrame>
  );
});

const formatDay = (day: CalendarDate | null) => formatDate(day, 'MMMM dd, yyyy');

const Row = observer(function Row(props: { label: string; children: string }) {
  return (
    <View style={styles.row}>
      <DetailRow {...props} />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingVertical: 16, borderBottomWidth: 1, borderColor: colors.lineGrey } });
