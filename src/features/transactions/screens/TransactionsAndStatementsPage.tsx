import type { FlashListRef } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { ListPageHead } from '@/components/frames/ListPageHead';
import { PageGround } from '@/components/frames/PageGround';
import { PageList } from '@/components/frames/PageList';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useSlideIn } from '@/components/motion/useSlideIn';
import { TabToggle } from '@/components/selectors/TabToggle';
import { controllerOf, useController } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import type { TransactionsArgs } from '@/navigation/destinations/HomeRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { AppliedFiltersBar } from '../components/AppliedFiltersBar';
import { StatementsTab } from '../components/StatementsTab';
import { groupTransactions, type TransactionListItem, TransactionListRow } from '../components/TransactionListRow';
import { TransactionsSummaryCard } from '../components/TransactionsSummaryCard';
import { TransactionsToolbar } from '../components/TransactionsToolbar';
import { TransactionsController } from '../controllers/TransactionsController';
import { StatementsRepository } from '../data/statements';
import { TransactionsRepository } from '../data/transactions';
import { transactionsPageTexts as texts } from '../texts/transactionsPageTexts';

/** All that has been bought and paid, and the statements. */
export const TransactionsAndStatementsPage = observer(function TransactionsAndStatementsPage({
  extra,
}: PageProps<TransactionsArgs | undefined>) {
  const [list] = useState(() => new TransactionsController());
  const [tab, setTab] = useState<'transactions' | 'statements'>(extra?.openStatements ? 'statements' : 'transactions');
  const page = useRef<FlashListRef<TransactionListItem>>(null);
  const reviewTop = useRef(0);
  const { value } = useController(TransactionsRepository);
  const { gap } = usePageSpace();
  const scrollToReview = () => page.current?.scrollToOffset({ offset: reviewTop.current, animated: true });
  const slideIn = useSlideIn(tab);
  const isList = tab === 'transactions';
  const rows = isList && value?.transactions.length ? groupTransactions(list.shown, !list.hasMore) : [];
  useTrackedPage('Transactions and Statements', { loggedIn: true });
  // What home has asked for is shown at once, and may be old.
  useEffect(() => {
    void controllerOf(TransactionsRepository).refresh();
    void controllerOf(StatementsRepository).refresh();
  }, []);

  return (
    <PageGround testID="transactionPage">
      <PageList
        ref={page}
        testID="transactionMainSingleChildScrollView"
        data={rows}
        // Slow phones need the time that this gives them, or rows come too late when somebody scrolls fast.
        drawDistance={2 * screenSize.height}
        getItemType={item => (typeof item === 'string' ? item : 'transaction')}
        renderItem={({ item }) => (
          <Animated.View style={[slideIn, styles.row]}>
            <TransactionListRow item={item} />
          </Animated.View>
        )}
        ListHeaderComponent={
          <ListPageHead title={texts.title} onBack={() => router.pop()}>
            <TabToggle
              tabs={[
                {
                  name: 'transactions',
                  label: texts.transactions,
                  spokenLabel: texts.transactionsAccessibility,
                  testID: 'transactionToggleKey',
                },
                {
                  name: 'statements',
                  label: texts.statements,
                  spokenLabel: texts.statementsAccessibility,
                  testID: 'statementToggleKey',
                },
              ]}
              selected={tab}
              onChange={setTab}
            />
            {isList && value ? (
              <Animated.View style={slideIn}>
                <TransactionsSummaryCard cycle={value.billingCycles[0]} />
              </Animated.View>
            ) : null}
            {rows.length > 0 ? (
              <Animated.View
                style={[slideIn, { gap }]}
                onLayout={({ nativeEvent }) => {
                  reviewTop.current = nativeEvent.layout.y;
                }}
              >
                <AppText role="heading" token="headline7">
                  {texts.currentlyReviewing}
                </AppText>
                <TransactionsToolbar list={list} onFound={scrollToReview} />
                <AppliedFiltersBar list={list} />
              </Animated.View>
            ) : null}
          </ListPageHead>
        }
        ListEmptyComponent={
          <Animated.View style={slideIn}>{isList ? <NoTransactions /> : <StatementsTab />}</Animated.View>
        }
        ListFooterComponent={
          isList && list.hasMore ? (
            <Animated.View style={[styles.more, slideIn]}>
              <PrimaryButton testID="transactionLoadMoreButton" onPress={list.loadMore}>
                {texts.loadMore}
              </PrimaryButton>
            </Animated.View>
          ) : null
        }
      />
    </PageGround>
  );
});

/** In the place of the list until there is one. */
const NoTransactions = observer(function NoTransactions() {
  return (
    <View style={styles.none}>
      <FetchedPart of={useController(TransactionsRepository)}>
        {() => (
          <AppText token="bodyText1" style={{ textAlign: 'center' }}>
            {texts.noTransactions}
          </AppText>
        )}
      </FetchedPart>
    </View>
  );
});

const styles = StyleSheet.create({
  // With their own room, the texts of the rows stand below those of the page.
  row: { marginHorizontal: 14 },
  none: { paddingVertical: 30, paddingHorizontal: 30 },
  more: { paddingVertical: 30 },
});
