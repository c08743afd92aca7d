import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { isProcessing, type Transaction } from '../data/transactions';
import { descriptionOf, transactionListTexts as texts } from '../transactionListTexts';

/** One transaction in a list; it leads to the details. */
export const TransactionRow = observer(function TransactionRow({ transaction }: { transaction: Transaction }) {
  const { text, primary } = useDesignTheme().colors;
  const { amount, tranDate } = transaction;
  const description = descriptionOf(transaction);
  const spoken = [description, formatLongDate(tranDate), formatCurrency(amount), texts.selectForDetails];
  return (
    <TapArea aria-label={spoken.filter(Boolean).join(', ')} style={styles.row} onPress={() => openDetails(transaction)}>
      <View style={styles.words}>
        <AppText token="bodyText1" weight={600} letterSpacing={0} numberOfLines={1}>
          {description}
        </AppText>
        <AppText token="bodyText2" color={colors.textGrey}>
          {formatDateMmDdYyyy(tranDate)}
        </AppText>
      </View>
      <AppText token="headline10" letterSpacing={0} color={amount < 0 ? colors.creditGreen : text}>
        {formatCurrency(amount)}
      </AppText>
      <DesignIcon icon="right" size={16} color={primary} />
    </TapArea>
  );
});

function openDetails(transaction: Transaction) {
  AdobeAnalyticsServices.adobeTrackAction('Transactions Details', 'View Transaction Item Details CTA', {
    loggedIn: true,
  });
  if (isProcessing(transaction)) {
    void HomeRoutes.pushPaymentActivity();
  } else {
    void HomeRoutes.pushTransactionDetail({ transaction });
  }
  controllerOf(AlertBannerManager).removeFirstDismissible();
}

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
    outlineOffset: -2,
  },
  words: { flex: 1, gap: 2 },
});
