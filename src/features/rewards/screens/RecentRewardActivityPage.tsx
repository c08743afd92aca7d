import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageNotice } from '@/components/alerts/PageNotice';
import { ListPageHead } from '@/components/frames/ListPageHead';
import { PageGround } from '@/components/frames/PageGround';
import { PageList } from '@/components/frames/PageList';
import { ListSectionHeader } from '@/components/lists/ListSectionHeader';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { Refresh } from '@/components/refresh/Refresh';
import { ItemDropdownSelector } from '@/components/selectors/selectorFamily';
import { useController } from '@/core/scopes/useController';
import { formatOrdinalDate } from '@/core/util/dates/dateTexts';
import { formatDate } from '@/core/util/dates/formatDate';
import { LoadMoreButton } from '@/design-system/buttons/LoadMoreButton';
import { AppText } from '@/design-system/text/AppText';
import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { RewardActivityRow } from '../components/RewardActivityRow';
import { RewardActivityController } from '../controllers/RewardActivityController';
import { RewardsSummaryRepository, type RewardTransaction } from '../data/rewardsSummary';
import { activityFilterTexts, activityTexts as texts } from '../texts/activityTexts';
import { redeemTexts } from '../texts/redeemTexts';

/** All that was earned and redeemed, day by day. */
export const RecentRewardActivityPage = observer(function RecentRewardActivityPage() {
  const [activity] = useState(() => new RewardActivityController());
  const summary = useController(RewardsSummaryRepository);
  const { items, hasMore, loadMore } = activity;
  useTrackedPage('Rewards Activity', { loggedIn: true });
  useSurveyScreen('Recent Reward Activity Main');

  return (
    <PageGround background={texts.background}>
      <PageList
        data={items}
        getItemType={item => (typeof item === 'string' ? 'day' : 'reward')}
        renderItem={({ item }) => (
          <View style={styles.row}>
            {typeof item === 'string' ? (
              <ListSectionHeader aria-label={formatOrdinalDate(item)}>{formatDate(item, 'M/d/y')}</ListSectionHeader>
            ) : (
              <RewardActivityRow transaction={item} onPress={() => openDetails(item)} />
            )}
          </View>
        )}
        refreshControl={<Refresh onRefresh={summary.load} />}
        ListHeaderComponent={
          <ListPageHead title={texts.title} onBack={() => router.pop()}>
            {summary.isInDoubt ? <PageNotice>{redeemTexts.inDoubt}</PageNotice> : null}
            {items.length > 0 ? <OrderSelector activity={activity} /> : null}
          </ListPageHead>
        }
        ListEmptyComponent={
          <View style={styles.none}>
            <FetchedPart of={summary}>
              {() => <AppText style={{ textAlign: 'center' }}>{texts.none}</AppText>}
            </FetchedPart>
          </View>
        }
        ListFooterComponent={
          hasMore ? (
            <View style={styles.more}>
              <LoadMoreButton aria-label={texts.loadMoreAccessibility} onPress={loadMore}>
                {texts.loadMore}
              </LoadMoreButton>
            </View>
          ) : null
        }
      />
    </PageGround>
  );
});

const OrderSelector = observer(function OrderSelector({ activity }: { activity: RewardActivityController }) {
  const { orders, order, sort } = activity;
  return (
    <ItemDropdownSelector
      aria-label={activityFilterTexts.sort}
      items={orders}
      value={order}
      hint={texts.sortHint}
      onChange={sort}
    />
  );
});

function openDetails(transaction: RewardTransaction) {
  AdobeAnalyticsServices.adobeTrackAction('Rewards Activity', 'Recent Rewards Activity Page Transaction Details', {
    loggedIn: true,
  });
  void RewardsRoutes.pushActivityDetail(transaction);
}

const styles = StyleSheet.create({
  row: { marginHorizontal: 14 },
  none: { paddingVertical: 24, paddingHorizontal: 30 },
  more: { paddingVertical: 32 },
});
