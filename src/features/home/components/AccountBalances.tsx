/*
 * Shows the figures of one account summary as a column of animated lines. The outstanding balance
 * stands first in the headline style, and the other three go through one shared row that joins a
 * label to its amount. Amounts stay in cents up to the callbacks, which the animated text calls
 * with the counting value for the screen and with the final one for its aria-label.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { formatCurrency, withAmount } from '@/core/util/formatting/money';
import { paymentTileTexts as texts } from '../texts/homeTexts';
import { AnimatedAmount } from './AnimatedAmount';

/** What is owed now, and the figures around it. One that the bank does not tell is left out. */
export const AccountBalances = observer(function AccountBalances({ summary }: { summary: AccountSummaryModel }) {
  const { payment, credit } = summary;
  return (
    <View>
      {payment.outstandingBalance === null ? null : (
        <AnimatedAmount testID="currentBalanceTextKey" token="headline3" amountInCents={payment.outstandingBalance}>
          {amount => formatCurrency(amount, { keepZeroDecimals: false })}
        </AnimatedAmount>
      )}
      <BalanceRow label={texts.statementBalance} amountInCents={payment.lastStatementBalance} />
      <BalanceRow label={texts.availableCredit} amountInCents={credit.availableCredit} />
      <BalanceRow label={texts.creditLimit} amountInCents={credit.creditLimit} />
    </View>
  );
});

const BalanceRow = observer(function BalanceRow(props: { label: string; amountInCents: number | null }) {
  const { label, amountInCents } = props;
  // Only null hides the row. An amount of 0 is a figure like another, so an account with no credit
  // left still gets its line.
  if (amountInCents === null) return null;
  return (
    <AnimatedAmount token="bodyText2" amountInCents={amountInCents}>
      {amount => withAmount(label, formatCurrency(amount))}
    </AnimatedAmount>
  );
});
