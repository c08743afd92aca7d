import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageNotice } from '@/components/alerts/PageNotice';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { FetchedList } from '@/components/loader/FetchedList';
import { useController } from '@/core/scopes/useController';
import { PaymentPage } from '@/features/payments/components/PaymentPage';
import { router } from '@/navigation/Router';
import { BalanceTransferHistoryRow } from '../components/BalanceTransferHistoryRow';
import { BalanceTransferHistoryRepository } from '../data/balanceTransferHistory';
import { historyTexts as texts } from '../texts/historyTexts';

/** What has become of the transfers that were asked for. */
export const BalanceTransferHistoryPage = observer(function BalanceTransferHistoryPage() {
  const history = useController(BalanceTransferHistoryRepository);
  const { isInDoubt, value, load, refresh } = history;
  useTrackedPage('Balance Transfer History', { loggedIn: true });
  useEffect(() => void refresh(), [refresh]);
  return (
    <PaymentPage title={texts.title} onBack={() => router.pop()} onRefresh={load}>
      {isInDoubt ? <PageNotice>{texts.outcomeUnknown}</PageNotice> : null}
      {isInDoubt && value?.length === 0 ? null : (
        <WhiteCard style={styles.list}>
          <FetchedList of={history} emptyText={texts.empty} renderItem={BalanceTransferHistoryRow} />
        </WhiteCard>
      )}
    </PaymentPage>
  );
});

// The rows bring their own room.
const styles = StyleSheet.create({ list: { gap: 0, padding: 0, overflow: 'hidden' } });
