import { observer } from 'mobx-react-lite';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { fillText } from '@/content/placeholders/fillValues';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import type { RewardsSummary } from '../data/rewardsSummary';
import { boosterTexts as texts } from '../texts/rewardsTexts';
import { NoticeCard } from './NoticeCard';
import { ProgressBar } from './ProgressBar';

interface PurchasesToGoCardProps {
  /** Undefined while the bank has not told it. */
  summary?: RewardsSummary;
  onShowActivity?(): void;
}

/** How many more purchases bring extra points. */
export const PurchasesToGoCard = observer(function PurchasesToGoCard(props: PurchasesToGoCardProps) {
  const { summary, onShowActivity } = props;
  const { qualifiedTransactions: target = 0, transactionsTowardQualification: left = 0 } = summary?.boostBonus ?? {};
  // Without a target nobody has reached it.
  if (!summary || target <= 0) return <NoticeCard title={texts.issueTitle}>{texts.issue}</NoticeCard>;

  const made = target - left;
  const values = {
    percent: summary.boostBonus.calculationMultiplier || '10%',
    type: summary.currencyType.toLowerCase(),
    number: target,
    countLeft: left,
    n: made,
  };
  const { title, description, progress, spoken } = wordsFor(left, target);
  return (
    <WhiteCard>
      <AppText role="heading" testID="boostRewardsWidgetHeader" token="headline7" letterSpacing={0}>
        {fillText(title, values)}
      </AppText>
      <AppText testID="boostRewardsGetExtraText" token="bodyText1">
        {fillText(description, values)}
      </AppText>
      <AppText testID="boostRewardsProgressText" token="headline10" style={{ textAlign: 'center' }}>
        {fillText(progress, values)}
      </AppText>
      <ProgressBar
        progress={made / target}
        end={String(target)}
        // In what is heard {{number}} stands for those that have been made.
        aria-label={fillText(spoken, { ...values, number: made })}
      />
      {onShowActivity ? (
        <TertiaryButton
          size="mediumSmall"
          testID="boostRewardsRecentActivityButton"
          aria-label={texts.recentActivityAccessibility}
          onPress={onShowActivity}
        >
          {texts.recentActivity}
        </TertiaryButton>
      ) : null}
    </WhiteCard>
  );
});

function wordsFor(left: number, target: number) {
  if (left <= 0) {
    return {
      title: texts.youEarnedIt,
      description: texts.earnedMore,
      progress: texts.gotExtra,
      spoken: texts.spokenGotExtra,
    };
  }
  const isAtStart = left >= target;
  return {
    title: texts.wantMore,
    description: texts.getMore,
    progress: isAtStart ? texts.startShopping : texts.purchasesToGo,
    spoken: isAtStart ? texts.spokenStartShopping : texts.spokenPurchasesToGo,
  };
}
