import { observer } from 'mobx-react-lite';
import { AmountRow } from '@/components/lists/AmountRow';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { useController } from '@/core/scopes/useController';
import { formatCurrency } from '@/core/util/formatting/money';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { DeclinedCardTransaction } from '../data/declinedTransactions';
import { buyerText, declinedTransactionsTexts as texts } from '../texts/declinedTransactionsTexts';

/** One purchase that a locked card has kept from passing. */
export const DeclinedTransactionRow = observer(function DeclinedTransactionRow(props: {
  transaction: DeclinedCardTransaction;
}) {
  const { merchantName, amount, firstName } = props.transaction;
  const buyer = buyerText(firstName, useController(SharedDataRepository).value ?? SharedData.empty);
  return (
    <AmountRow
      testID="declineTransactionItemKey"
      title={merchantName}
      note={texts.cardLocked}
      noteColor={colors.errorTextRed}
      amount={amount === null ? '' : formatCurrency(amount)}
    >
      {buyer ? <AppText token="bodyText2">{buyer}</AppText> : null}
    </AmountRow>
  );
});
