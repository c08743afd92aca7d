import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { useController } from '@/core/scopes/useController';
import { formatCurrency } from '@/core/util/formatting/money';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { DeclinedCardTransaction } from '../data/declinedTransactions';
import { buyerText, declinedTransactionsTexts as texts } from '../declinedTransactionsTexts';

/** One purchase that a locked card has kept from passing. */
export const DeclinedTransactionRow = observer(function DeclinedTransactionRow(props: {
  transaction: DeclinedCardTransaction;
}) {
  const { merchantName, amount, firstName } = props.transaction;
  const buyer = buyerText(firstName, useController(SharedDataRepository).value ?? SharedData.empty);
  return (
    <View testID="declineTransactionItemKey" style={styles.row}>
      <View style={styles.words}>
        <AppText token="bodyText1" weight={600} letterSpacing={0} numberOfLines={1}>
          {merchantName}
        </AppText>
        <AppText token="bodyText2" color={colors.errorTextRed}>
          {texts.cardLocked}
        </AppText>
        {buyer ? <AppText token="bodyText2">{buyer}</AppText> : null}
      </View>
      {amount === null ? null : (
        <AppText token="headline10" letterSpacing={0}>
          {formatCurrency(amount)}
        </AppText>
      )}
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
