import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageGround } from '@/components/frames/PageGround';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { EntryBlock } from '@/components/motion/EntryBlock';
import { controllerOf, useController } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import type { TransactionsArgs } from '@/navigation/destinations/HomeRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { StatementsTab } from '../components/StatementsTab';
import { TransactionListRow } from '../components/TransactionListRow';
import { TransactionsStatementsToggle, type TransactionsTab } from '../components/TransactionsStatementsToggle';
import { TransactionsController } from '../controllers/TransactionsController';
import { TransactionsRepository } from '../data/transactions';
import { transactionsPageTexts as texts } from '../transactionsPageTexts';

/** All that has been bought and paid, and the statements. */
export const TransactionsAndStatementsPage = observer(function TransactionsAndStatementsPage({
  extra,
}: PageProps<TransactionsArgs | undefined>) {
  const [list] = useState(() => new TransactionsController());
  const [tab, setTab] = useState<TransactionsTab>(extra?.openStatements ? 'statements' : 'transactions');
  const space = usePageSpace();
  const isList = tab === 'transactions';
  useTrackedPage('Transactions and Statements', { loggedIn: true });
  // What home has asked for is shown at once, and may be old.
  useEffect(() => void controllerOf(TransactionsRepository).load(), []);

  return (
    <PageGround testID="transactionPage">
      <EntryBlock fadeOnly style={styles.filling}>
        <FlashList
          testID="transactionMainSingleChildScrollView"
          data={isList ? list.rows : []}
          getItemType={item => (typeof item === 'string' ? item : 'transaction')}
          renderItem={({ item }) => <TransactionListRow item={item} />}
          contentContainerStyle={{ paddingTop: space.top, paddingBottom: space.bottom }}
          ListHeaderComponent={
            <View style={{ gap: space.gap, paddingHorizontal: space.side, paddingBottom: space.gap }}>
              <AccountHeaderBanner onBack={() => router.pop()} />
              <AppText role="heading" token="headline6">
                {texts.title}
              </AppText>
              <TransactionsStatementsToggle tab={tab} onChange={setTab} />
            </View>
          }
          ListEmptyComponent={isList ? <NoTransactions /> : <StatementsTab />}
          ListFooterComponent={
            isList && list.hasMore ? (
              <View style={styles.more}>
                <PrimaryButton testID="transactionLoadMoreButton" onPress={list.loadMore}>
                  {texts.loadMore}
                </PrimaryButton>
              </View>
            ) : null
          }
        />
      </EntryBlock>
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
  filling: { flex: 1 },
  none: { paddingVertical: 30, paddingHorizontal: 30 },
  more: { paddingVertical: 30 },
});
