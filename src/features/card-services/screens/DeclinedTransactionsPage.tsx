import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListPageHead } from '@/components/frames/ListPageHead';
import { PageGround } from '@/components/frames/PageGround';
import { ListSectionHeader } from '@/components/lists/ListSectionHeader';
import { LongFetchedList } from '@/components/loader/FetchedList';
import { Fetched } from '@/core/network/Fetched';
import { formatDate, formatLongDate } from '@/core/util/dates/formatDate';
import { LoadMoreButton } from '@/design-system/buttons/LoadMoreButton';
import { router } from '@/navigation/Router';
import { DeclinedTransactionRow } from '../components/DeclinedTransactionRow';
import { type DeclinedCardTransaction, getDeclinedTransactions } from '../data/declinedTransactions';
import { declinedTransactionsPictures, declinedTransactionsTexts as texts } from '../texts/declinedTransactionsTexts';

const pageSize = 10;

/** What somebody has tried to buy while a card was locked, in the order of the bank. */
export const DeclinedTransactionsPage = observer(function DeclinedTransactionsPage() {
  const [transactions] = useState(() => new Fetched(getDeclinedTransactions));
  const [shownCount, setShownCount] = useState(pageSize);
  const all = transactions.value ?? [];
  return (
    <PageGround background={declinedTransactionsPictures.background}>
      <LongFetchedList
        of={transactions}
        items={transactions.value?.slice(0, shownCount)}
        emptyText={texts.none}
        renderItem={({ item, index }) => (
          <View style={styles.row}>
            {dayOf(item) === dayOf(all[index - 1]) ? null : <DayHeader day={item.transactionDateTime} />}
            <DeclinedTransactionRow transaction={item} />
          </View>
        )}
        ListHeaderComponent={<ListPageHead title={texts.title} onBack={() => router.pop()} />}
        ListFooterComponent={
          all.length > shownCount ? (
            <View style={styles.more}>
              <LoadMoreButton
                testID="card-lock-unlock-load-more-button-key"
                aria-label={texts.loadMoreAccessibility}
                onPress={() => setShownCount(shownCount + pageSize)}
              >
                {texts.loadMore}
              </LoadMoreButton>
            </View>
          ) : null
        }
      />
    </PageGround>
  );
});

const dayOf = (transaction?: DeclinedCardTransaction) => formatDate(transaction?.transactionDateTime, 'M/d/yyyy');

const DayHeader = observer(function DayHeader({ day }: { day: Date | null }) {
  return <ListSectionHeader aria-label={formatLongDate(day)}>{formatDate(day, 'M/d/yyyy')}</ListSectionHeader>;
});

const styles = StyleSheet.create({
  // With their own room, the texts of the rows stand below those of the page.
  row: { marginHorizontal: 14 },
  more: { paddingVertical: 30 },
});
