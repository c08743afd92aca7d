import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { CardPicture } from '@/components/brands/CardPicture';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { fillHtml } from '@/content/placeholders/fillValues';
import { programMoreDetails, rewardsBenefits } from '@/content/rewardsContent';
import { useController } from '@/core/scopes/useController';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { CardLockController } from '@/features/card-services/controllers/CardLockController';
import { openRewardsTerms } from '@/features/settings/controllers/policies';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { BenefitsSection } from '../components/BenefitsSection';
import { showMoreDetails } from '../controllers/showMoreDetails';
import { trackRewards } from '../controllers/trackRewards';
import { programTermsTexts, programTexts as texts } from '../texts/programTexts';

/** What the card brings its holder. */
export const RewardProgramDetailsPage = observer(function RewardProgramDetailsPage() {
  useTrackedPage('Rewards Details', { loggedIn: true });
  useSurveyScreen('Reward Program Details Page');
  return (
    <PageFrame
      background={texts.background}
      header={<AccountHeaderBanner onBack={() => router.pop()} />}
      title={texts.title}
    >
      <CardWithTagline />
      <View style={styles.benefits}>
        {texts.tableHeader ? <BenefitsTable /> : null}
        <SmallPrint />
        <Benefits />
      </View>
      <TertiaryButton size="mediumSmall" onPress={openRewardsTerms}>
        {programTermsTexts.terms}
      </TertiaryButton>
    </PageFrame>
  );
});

const CardWithTagline = observer(function CardWithTagline() {
  const { isOwnCardLocked } = useController(CardLockController);
  return (
    <View style={styles.head}>
      <CardPicture width={124} isLocked={isOwnCardLocked} />
      <AppText testID="rewardsAndBenefitsTaglineKey" token="bodyText1" style={styles.tagline}>
        {texts.tagline}
      </AppText>
    </View>
  );
});

const BenefitsTable = observer(function BenefitsTable() {
  const { clientName, cardName, tableRow } = texts;
  return (
    <WhiteCard>
      <AppText role="heading" token="headline10">
        {texts.tableHeader}
      </AppText>
      <DesignHtmlText token="bodyText1" html={fillHtml(tableRow, { clientName, cardName })} />
    </WhiteCard>
  );
});

const SmallPrint = observer(function SmallPrint() {
  const details = programMoreDetails();
  if (!details?.moreDetailsCTA) return null;
  return (
    <TertiaryButton
      size="mediumSmall"
      testID="more_details_main_key"
      onPress={() => {
        trackRewards(`${texts.tableHeader} More Details CTA`);
        showMoreDetails({ moreDetailsDescription: details.moreDetailsDescription ?? texts.footnote });
      }}
    >
      {details.moreDetailsCTA}
    </TertiaryButton>
  );
});

/** In groups, where the bank's editors have made some. */
const Benefits = observer(function Benefits() {
  const main = rewardsBenefits('primaryRewardsBenefits');
  const sections =
    main.rewardsBenefits.length > 0 ? main.rewardsBenefits : [main, rewardsBenefits('secondaryRewardsBenefits')];
  return (
    <>
      {sections.map(({ rewards, moreDetail }, index) => (
        <BenefitsSection key={index} benefits={rewards} moreDetail={moreDetail} />
      ))}
    </>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  tagline: { flex: 1 },
  benefits: { gap: 28 },
});
