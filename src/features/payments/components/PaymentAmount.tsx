import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import type { AmountInCents } from '@/core/records/conversions';
import { useController } from '@/core/scopes/useController';
import { formatCurrency, withAmount } from '@/core/util/formatting/money';
import { AppText } from '@/design-system/text/AppText';
import type { PaymentType } from '../data/oneTimePayment';
import { sourceAndDateTexts as texts } from '../texts/sourceAndDateTexts';

/** What is about to be paid, and below it what that is or is measured by. */
export const PaymentAmount = observer(function PaymentAmount(props: { amount: AmountInCents; type: PaymentType }) {
  const { value: summary } = useController(AccountSummaryCache);
  return (
    <View style={styles.centre}>
      <AppText role="heading" token="headline2">
        {formatCurrency(props.amount)}
      </AppText>
      <AppText token="bodyText1">{labelOf(props.type, summary?.payment.lastStatementBalance ?? null)}</AppText>
    </View>
  );
});

function labelOf(type: PaymentType, statementBalance: AmountInCents | null): string {
  if (type === 'saveOnInterest') return texts.sourceDateSaveOnInterestLabel;
  if (type === 'payOffBalance') return texts.sourceDatePayOffBalanceLabel;
  if (statementBalance === null) return '';
  return withAmount(texts.sourceDateStatementBalanceText, formatCurrency(statementBalance));
}

const styles = StyleSheet.create({ centre: { alignItems: 'center' } });
