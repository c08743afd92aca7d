import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditBox } from '@/components/fields/EditBox';
import { limitLength } from '@/core/util/input/characterFilters';
import { currencyInputFormatter } from '@/core/util/input/inputFormatters';
import type { TransactionsController } from '../controllers/TransactionsController';
import { transactionFilterTexts as texts } from '../texts/transactionFilterTexts';

/** The lowest and the highest amount, in any order. */
export const AmountFilterSection = observer(function AmountFilterSection({ list }: { list: TransactionsController }) {
  const { amountFrom, amountTo } = list.filters;
  return (
    <View style={styles.amounts}>
      <AmountInputField
        testID="searchModalAmountFromField"
        label={texts.from}
        aria-label={texts.minTransactionAmount}
        value={amountFrom}
        onChangeText={typed => list.change({ amountFrom: typed })}
      />
      <AmountInputField
        testID="searchModalAmountToField"
        label={texts.to}
        aria-label={texts.maxTransactionAmount}
        value={amountTo}
        onChangeText={typed => list.change({ amountTo: typed })}
      />
    </View>
  );
});

interface AmountInputFieldProps {
  label: string;
  'aria-label': string;
  value: string;
  onChangeText(text: string): void;
  testID: string;
}

const formatters = [limitLength('$999,999.99'.length), currencyInputFormatter()];

const AmountInputField = observer(function AmountInputField({ label, testID, ...typing }: AmountInputFieldProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.amount}>
      <EditBox
        {...typing}
        label={isFocused || typing.value ? label : `${label} $ 0.00`}
        inputTestID={testID}
        keyboard="number"
        selectTextOnFocus
        formatters={formatters}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  amounts: { flexDirection: 'row', gap: 20, paddingTop: 4, paddingBottom: 24 },
  amount: { flex: 1 },
});
