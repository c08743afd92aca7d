import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { useController } from '@/core/scopes/useController';
import { AppText } from '@/design-system/text/AppText';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { RewardsController } from '../controllers/RewardsController';
import { activityType, breakdownText, earnedAmount, earnedText, totalText } from '../controllers/rewardActivity';
import type { RewardTransaction } from '../data/rewardsSummary';
import { activityDetailTexts as texts } from '../texts/activityTexts';
import { rewardWords } from '../texts/rewardsTexts';

/** One purchase with what it has earned, or one redemption. */
export const RewardActivityDetailPage = observer(function RewardActivityDetailPage(
  props: PageProps<RewardTransaction>,
) {
  const { extra: transaction } = props;
  const { hasPoints } = useController(RewardsController);
  useSurveyScreen('Rewards Activity Detail Page');
  return (
    <PageFrame background={texts.background} header={<AccountHeaderBanner onBack={() => router.pop()} />}>
      <AppText role="heading" token="headline5" style={styles.amount}>
        {earnedText(transaction)}
      </AppText>
      <WhiteCard>
        <DetailRow label={texts.type}>{activityType(transaction)}</DetailRow>
        <DetailRow label={hasPoints ? rewardWords.pointsLabel : texts.dollars}>{earnedAmount(transaction)}</DetailRow>
        <DetailRow label={texts.total}>{totalText(transaction)}</DetailRow>
      </WhiteCard>
      <View style={styles.breakdown}>
        <AppText role="heading" testID="rewardsActivityDetailsTableBreakdownHeader" token="headline9">
          {ContentPlaceholders.fillPlainText(texts.breakdown)}
        </AppText>
        {transaction.rewardsPointList.map(breakdownText).map((line, index) =>
          line ? (
            <AppText key={index} token="bodyText1">
              {line}
            </AppText>
          ) : null,
        )}
        <AppText token="bodyText2">{texts.note}</AppText>
      </View>
    </PageFrame>
  );
});

const styles = StyleSheet.create({
  amount: { textAlign: 'right' },
  breakdown: { gap: 12 },
});
