import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { Transaction } from '../data/transactions';
import { transactionListTexts as texts } from '../transactionListTexts';
import { TransactionRow } from './TransactionRow';
import { TransactionSectionHeader } from './TransactionSectionHeader';

/** What a list of transactions is made of, headers included. */
export type TransactionListItem = Transaction | 'pending' | 'posted' | 'nonePosted';

/**
 * Puts the pending and the posted ones below a header each. When they are all that there is to show, a list without
 * posted ones says so.
 */
export function groupTransactions(shown: readonly Transaction[], isAll: boolean): readonly TransactionListItem[] {
  const pending = shown.filter(({ isPending }) => isPending);
  const posted = shown.filter(({ isPending }) => !isPending);
  return [
    ...(pending.length > 0 ? ['pending' as const, ...pending] : []),
    ...(posted.length > 0 ? ['posted' as const, ...posted] : []),
    ...(posted.length === 0 && isAll ? ['posted' as const, 'nonePosted' as const] : []),
  ];
}

export const TransactionListRow = observer(function TransactionListRow({ item }: { item: TransactionListItem }) {
  if (item === 'nonePosted') {
    return (
      <View style={styles.nonePosted}>
        <AppText testID="noPostedText" token="bodyText1" style={{ textAlign: 'center' }}>
          {texts.noPosted}
        </AppText>
      </View>
    );
  }
  return typeof item === 'string' ? <TransactionSectionHeader of={item} /> : <TransactionRow transaction={item} />;
});

const styles = StyleSheet.create({
  nonePosted: { paddingVertical: 24, paddingHorizontal: 16, backgroundColor: colors.white },
});
