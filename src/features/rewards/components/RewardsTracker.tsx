import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import { clientVariables } from '@/content/clientVariables';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { useController } from '@/core/scopes/useController';
import { formatCurrency, groupThousands } from '@/core/util/formatting/money';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { visitPartner } from '../controllers/leaveApp';
import { RewardsController } from '../controllers/RewardsController';
import { refuseDuringUpgrade } from '../controllers/refuseDuringUpgrade';
import { trackRewards } from '../controllers/trackRewards';
import type { RewardsSummary } from '../data/rewardsSummary';
import { trackerTexts as texts } from '../texts/certificateTexts';
import { NoticeCard } from './NoticeCard';
import { PageSection } from './PageSection';
import { ProgressBar } from './ProgressBar';

/** How far the next certificate is. */
export const RewardsTracker = observer(function RewardsTracker({ summary }: { summary: RewardsSummary }) {
  const { totalPointsNextReward: target, certificatesEarned, certificatesAmountEarned } = summary;
  const missing = summary.pointsRequiredNextReward ?? 0;
  const hasCertificates = certificatesEarned > 0 && certificatesAmountEarned > 0;
  return (
    <PageSection title={texts.title} hasLargeTitle>
      {target > 0 && missing <= target ? (
        <WhiteCard>
          <Explanation />
          <WayToNext target={target} missing={missing} />
          {hasCertificates ? (
            <View style={styles.earned}>
              <Earned label={texts.certificatesEarned} value={String(certificatesEarned)} />
              <Earned label={texts.amountEarned} value={`$${certificatesAmountEarned}`} />
            </View>
          ) : null}
          {texts.partnerSiteUrl ? (
            <PrimaryButton size="mediumSmall" aria-label={texts.keepEarningAccessibility} onPress={keepEarning}>
              {texts.keepEarning}
            </PrimaryButton>
          ) : null}
        </WhiteCard>
      ) : (
        <NoticeCard title={texts.issueTitle}>{texts.issue}</NoticeCard>
      )}
    </PageSection>
  );
});

const Explanation = observer(function Explanation() {
  const { hasPoints, balance } = useController(RewardsController);
  const available = balance ?? 0;
  const header = fillText(texts.header, {
    availablePoints: hasPoints ? groupThousands(available) : formatCurrency(available),
    rewardType: `reward ${clientVariables().rewardsInfoRewardProgramCurrencyPluralLowerCase ?? ''}`,
  });
  return (
    <>
      <AppText role="heading" token="headline10" letterSpacing={0}>
        {header.replace(/ *\n */, '\n')}
      </AppText>
      <DesignHtmlText token="bodyText2" html={hasPoints ? texts.pointsCopy : texts.dollarsCopy} />
      <TertiaryButton size="small" aria-label={texts.moreDetailsAccessibility} onPress={explain}>
        {texts.moreDetails}
      </TertiaryButton>
    </>
  );
});

const WayToNext = observer(function WayToNext({ target, missing }: { target: number; missing: number }) {
  const { hasPoints } = useController(RewardsController);
  const toGo = hasPoints
    ? fillText(texts.pointsToGo, { nextRewardPoints: groupThousands(Math.trunc(missing)), rewardType: 'points' })
    : fillText(texts.dollarsToGo, { nextRewardPoints: formatCurrency(Math.round(missing * 100)) });
  // Right after a certificate came, the way to the next one begins anew.
  const progress = missing === 0 ? 0 : (target - missing) / target;
  return (
    <>
      <AppText token="headline8" style={styles.centred}>
        {toGo}
      </AppText>
      <ProgressBar progress={progress} end={hasPoints ? groupThousands(target) : `$${target}`} aria-label={toGo} />
    </>
  );
});

const Earned = observer(function Earned({ label, value }: { label: string; value: string }) {
  return (
    <AppText token="bodyText2">
      {`${label} `}
      <AppText token="bodyText2" weight={700}>
        {value}
      </AppText>
    </AppText>
  );
});

function explain() {
  trackRewards('Rewards Tracker More Details Link');
  void showToolTip({ title: texts.moreDetails, message: ContentPlaceholders.fill(texts.moreDetailsContent) });
}

async function keepEarning() {
  if (refuseDuringUpgrade()) return;
  trackRewards('Rewards Tracker Keep Earning Link');
  await visitPartner(texts.partnerSiteUrl);
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  earned: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
});
