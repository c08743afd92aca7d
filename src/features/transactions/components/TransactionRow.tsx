import { observer } from 'mobx-react-lite';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { AmountRow } from '@/components/lists/AmountRow';
import { controllerOf } from '@/core/scopes/useController';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { colors } from '@/design-system/theme/colors';
import { openPaymentActivity } from '@/features/payments/controllers/openPaymentActivity';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { isProcessing, type Transaction } from '../data/transactions';
import { descriptionOf, transactionListTexts as texts } from '../texts/transactionListTexts';

/** One transaction in a list; it leads to the details. */
export const TransactionRow = observer(function TransactionRow({ transaction }: { transaction: Transaction }) {
  const { amount, tranDate } = transaction;
  const description = descriptionOf(transaction);
  const shownAmount = formatCurrency(amount);
  return (
    <AmountRow
      title={description}
      note={formatDateMmDdYyyy(tranDate)}
      amount={shownAmount}
      amountColor={amount < 0 ? colors.creditGreen : undefined}
      spoken={[description, formatLongDate(tranDate), shownAmount, texts.selectForDetails]}
      onPress={() => openDetails(transaction)}
    />
  );
});

function openDetails(transaction: Transaction) {
  AdobeAnalyticsServices.adobeTrackAction('Transactions Details', 'View Transaction Item Details CTA', {
    loggedIn: true,
  });
  if (isProcessing(transaction)) {
    void openPaymentActivity();
  } else {
    void HomeRoutes.pushTransactionDetail({ transaction });
  }
  controllerOf(AlertBannerManager).removeFirstDismissible();
}
