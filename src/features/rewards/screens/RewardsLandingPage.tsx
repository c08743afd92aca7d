import { observer } from 'mobx-react-lite';
import { type RefObject, useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { PageNotice } from '@/components/alerts/PageNotice';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { PageScrollContext } from '@/components/frames/PageScroll';
import { useFetched } from '@/components/loader/useFetched';
import { CardPerksBlock, CatalogBlock } from '@/content/documents/RewardsContent';
import { rewardCardPerks, rewardCatalog } from '@/content/rewardsContent';
import type { Fetched } from '@/core/network/Fetched';
import { controllerOf, useController } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { openRewardsTerms } from '@/features/settings/controllers/policies';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { CardPerks } from '../components/CardPerks';
import { CatalogCard } from '../components/CatalogCard';
import { CurrentCertificates } from '../components/CurrentCertificates';
import { FeaturedOffers } from '../components/FeaturedOffers';
import { PurchasesToGoCard } from '../components/PurchasesToGoCard';
import { RecentCertificateHistory } from '../components/RecentCertificateHistory';
import { RecentRewardActivity } from '../components/RecentRewardActivity';
import { RewardBalanceCard } from '../components/RewardBalanceCard';
import { RewardsTracker } from '../components/RewardsTracker';
import { UsefulLinks } from '../components/UsefulLinks';
import { pastCertificates } from '../controllers/certificates';
import { loadRewards } from '../controllers/loadRewards';
import { trackRewards } from '../controllers/trackRewards';
import { CatalogItemRepository } from '../data/catalogItem';
import { RewardCertificatesRepository } from '../data/rewardCertificates';
import { RewardsPropertiesRepository } from '../data/rewardsProperties';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import { redeemTexts } from '../texts/redeemTexts';
import { landingTexts as texts } from '../texts/rewardsTexts';

/** The Rewards tab: what there is to redeem, and how it came about. Each brand shows its own choice of this. */
export const RewardsLandingPage = observer(function RewardsLandingPage() {
  const brand = LocalStorageService.readClientCapabilities();
  const { value: summary, failure, isInDoubt } = useController(RewardsSummaryRepository);
  // The balance above has told already why there is nothing yet.
  const canShowActivity = brand.showRewardsActivityTable && (!!summary || !brand.displayRewardsAmount);
  const certificates = useController(RewardCertificatesRepository).value;
  const activity = useRef<View>(null);
  const perks = rewardCardPerks();
  const catalog = rewardCatalog();
  useFetched(useController(CatalogItemRepository));
  useTrackedPage('Rewards', { loggedIn: true });
  useSurveyScreen('Rewards Page');
  useEffect(() => controllerOf(AlertBannerManager).addRewardsApiFailureAlert(), []);

  return (
    <PageFrame
      testID="rewardPageScroll"
      background={texts.background}
      header={<AccountHeaderBanner />}
      onRefresh={refresh}
    >
      {isInDoubt ? <PageNotice>{redeemTexts.inDoubt}</PageNotice> : null}
      <RewardBalanceCard />
      <View style={styles.notes}>
        {brand.displayRewardsAmount ? (
          <AppText token="bodyText2" style={styles.centred}>
            {texts.reflectTime}
          </AppText>
        ) : null}
        <TertiaryButton
          size="mediumSmall"
          testID="rewardTerms"
          aria-label={texts.termsAccessibility}
          onPress={openRewardsTerms}
        >
          {texts.terms}
        </TertiaryButton>
      </View>
      {brand.enableRewardsCertPresentment ? <CurrentCertificates /> : null}
      {brand.enableRewardsAutoFulfillCertificates && summary ? <RewardsTracker summary={summary} /> : null}
      {brand.enableRewardsBoostBonus && (summary || failure) ? (
        <Booster activity={canShowActivity ? activity : undefined} />
      ) : null}
      {brand.canRedeemCatalog && catalog !== CatalogBlock.empty ? <CatalogCard catalog={catalog} /> : null}
      {perks === CardPerksBlock.empty ? null : <CardPerks perks={perks} />}
      {canShowActivity ? (
        <View ref={activity}>
          <RecentRewardActivity />
        </View>
      ) : null}
      {brand.enableRewardsCertPresentment && pastCertificates(certificates).length > 0 ? (
        <RecentCertificateHistory />
      ) : null}
      {brand.showFeaturedRewardsOffers ? <FeaturedOffers /> : null}
      <UsefulLinks />
    </PageFrame>
  );
});

/** Its link leads down to the purchases that count. */
const Booster = observer(function Booster({ activity }: { activity?: RefObject<View | null> }) {
  const pageScroll = useContext(PageScrollContext);
  const showActivity = () => {
    trackRewards('Bonus Module Review Recent Rewards Activity Link');
    pageScroll?.raise(activity?.current ?? null);
  };
  const summary = useController(RewardsSummaryRepository).value;
  return <PurchasesToGoCard summary={summary} onShowActivity={activity ? showActivity : undefined} />;
});

const refresh = () => {
  const { enableRewardsCertPresentment } = LocalStorageService.readClientCapabilities();
  const certificates = [controllerOf(RewardCertificatesRepository), controllerOf(RewardsPropertiesRepository)];
  const parts: Fetched<unknown>[] = [
    controllerOf(CatalogItemRepository),
    ...(enableRewardsCertPresentment ? certificates : []),
  ];
  return Promise.all([loadRewards(), ...parts.map(part => part.load())]);
};

const styles = StyleSheet.create({
  notes: { gap: 4 },
  centred: { textAlign: 'center' },
});
