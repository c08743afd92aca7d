import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageNotice } from '@/components/alerts/PageNotice';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { FetchedList } from '@/components/loader/FetchedList';
import { Fetched } from '@/core/network/Fetched';
import { PaymentPage } from '@/features/payments/components/PaymentPage';
import type { BalanceTransferHistoryArgs } from '@/navigation/destinations/BalanceTransferRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { BalanceTransferHistoryRow } from '../components/BalanceTransferHistoryRow';
import { getBalanceTransferHistory } from '../data/balanceTransferHistory';
import { historyTexts as texts } from '../texts/historyTexts';

/** What has become of the transfers that were asked for. Each opening asks the bank anew. */
export const BalanceTransferHistoryPage = observer(function BalanceTransferHistoryPage(
  props: PageProps<BalanceTransferHistoryArgs | undefined>,
) {
  const [history] = useState(() => new Fetched(getBalanceTransferHistory));
  useTrackedPage('Balance Transfer History', { loggedIn: true });
  return (
    <PaymentPage title={texts.title} onBack={() => router.pop()} onRefresh={history.load}>
      {props.extra?.isOutcomeUnknown ? <PageNotice>{texts.outcomeUnknown}</PageNotice> : null}
      <WhiteCard style={styles.list}>
        <FetchedList of={history} emptyText={texts.empty} renderItem={BalanceTransferHistoryRow} />
      </WhiteCard>
    </PaymentPage>
  );
});

// The rows bring their own room.
const styles = StyleSheet.create({ list: { gap: 0, padding: 0, overflow: 'hidden' } });
