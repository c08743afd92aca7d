import { observer } from 'mobx-react-lite';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useController } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { nameCardInHtml } from '../controllers/nameCard';
import { sortedActivity } from '../controllers/RewardActivityController';
import { trackRewards } from '../controllers/trackRewards';
import { RewardsSummaryRepository, type RewardTransaction } from '../data/rewardsSummary';
import { activityTexts } from '../texts/activityTexts';
import { landingTexts as texts } from '../texts/rewardsTexts';
import { RewardActivityRow } from './RewardActivityRow';
import { RowsSection } from './RowsSection';

const shownCount = 3;

/** The latest rewards, and the way to the others. */
export const RecentRewardActivity = observer(function RecentRewardActivity() {
  const recent = sortedActivity().slice(0, shownCount);
  return (
    <RowsSection
      title={texts.activityTitle}
      intro={<DesignHtmlText token="bodyText1" html={nameCardInHtml(texts.activityDescription)} />}
      footer={
        recent.length > 0 ? (
          <SecondaryButton testID="rewardRecent" aria-label={texts.reviewAllActivityAccessibility} onPress={reviewAll}>
            {texts.reviewAllActivity}
          </SecondaryButton>
        ) : null
      }
    >
      <FetchedPart of={useController(RewardsSummaryRepository)}>
        {() =>
          recent.length > 0 ? (
            recent.map((transaction, index) => (
              <RewardActivityRow
                key={index}
                testID={`rewardTransactionItem_${index}`}
                transaction={transaction}
                onPress={() => openDetails(transaction)}
              />
            ))
          ) : (
            <AppText token="bodyText1" style={{ paddingHorizontal: 16 }}>
              {activityTexts.none}
            </AppText>
          )
        }
      </FetchedPart>
    </RowsSection>
  );
});

function openDetails(transaction: RewardTransaction) {
  trackRewards('Rewards Activity Transaction Details');
  void RewardsRoutes.pushActivityDetail(transaction);
}

function reviewAll() {
  trackRewards('Rewards Activity Review All Activity');
  void RewardsRoutes.pushRecentRewardActivity();
}
