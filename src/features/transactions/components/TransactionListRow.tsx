import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { Transaction } from '../data/transactions';
import { transactionListTexts as texts } from '../texts/transactionListTexts';
import { TransactionRow } from './TransactionRow';
import { TransactionSectionHeader } from './TransactionSectionHeader';

/** What a list of transactions is made of: headers, too, and below "posted" maybe the words that there are none. */
export type TransactionListItem = Transaction | 'pending' | 'posted' | 'nonePosted';

/** Puts a header above the pending and one above the posted ones. Only a list that shows `isAll` can tell of none. */
export function groupTransactions(shown: readonly Transaction[], isAll: boolean): TransactionListItem[] {
  const pending = shown.filter(({ isPending }) => isPending);
  const posted = shown.filter(({ isPending }) => !isPending);
  const items: TransactionListItem[] = pending.length > 0 ? ['pending', ...pending] : [];
  if (posted.length > 0) return [...items, 'posted', ...posted];
  return isAll ? [...items, 'posted', 'nonePosted'] : items;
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
