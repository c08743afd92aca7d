import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useFetched } from '@/components/loader/useFetched';
import { ItemDropdownSelector } from '@/components/selectors/selectorFamily';
import { useController } from '@/core/scopes/useController';
import { LoadMoreButton } from '@/design-system/buttons/LoadMoreButton';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { CertificateHistoryRow } from '../components/CertificateHistoryRow';
import { RowsSection } from '../components/RowsSection';
import { pastCertificates, sortPastCertificates } from '../controllers/certificates';
import { nameCard } from '../controllers/nameCard';
import { trackRewards } from '../controllers/trackRewards';
import { RewardCertificatesRepository } from '../data/rewardCertificates';
import { RewardsPropertiesRepository } from '../data/rewardsProperties';
import { activityFilterTexts } from '../texts/activityTexts';
import { certificatesTexts, certificateHistoryTexts as texts } from '../texts/certificateTexts';

const pageSize = 6;

/** All certificates that were used or have expired. */
export const CertificateHistoryPage = observer(function CertificateHistoryPage() {
  const certificates = useController(RewardCertificatesRepository);
  const [order, setOrder] = useState<string>();
  const [shownCount, setShownCount] = useState(pageSize);
  const { sortOptions } = texts;
  useFetched(useController(RewardsPropertiesRepository));
  useTrackedPage('Rewards Activity', { loggedIn: true });
  useEffect(() => trackOrder(texts.sortOptions[0].label), []);

  const loadMore = () => {
    trackRewards('Rewards Certificate History Load More History Link');
    setShownCount(shownCount + pageSize);
  };
  const sort = (option: string) => {
    const chosen = sortOptions.find(({ value }) => value === option);
    if (chosen) trackOrder(chosen.label);
    setOrder(option);
  };
  const optionIndex = Math.max(
    0,
    sortOptions.findIndex(({ value }) => value === order),
  );
  return (
    <PageFrame
      background={texts.background}
      header={<AccountHeaderBanner onBack={() => router.pop()} />}
      title={texts.title}
      onRefresh={certificates.load}
    >
      <ItemDropdownSelector
        aria-label={activityFilterTexts.sort}
        items={sortOptions}
        value={order}
        hint={texts.sortHint}
        onChange={sort}
      />
      <RowsSection title={texts.heading} intro={<AppText token="bodyText1">{nameCard(texts.description)}</AppText>}>
        <FetchedPart of={certificates}>
          {all => {
            const past = sortPastCertificates(pastCertificates(all), optionIndex);
            return (
              <>
                {past.slice(0, shownCount).map((certificate, index) => (
                  <CertificateHistoryRow key={index} certificate={certificate} />
                ))}
                {past.length === 0 ? <AppText style={styles.none}>{certificatesTexts.noneTitle}</AppText> : null}
                {shownCount < past.length ? (
                  <View style={styles.more}>
                    <LoadMoreButton onPress={loadMore}>{texts.loadMore}</LoadMoreButton>
                  </View>
                ) : null}
              </>
            );
          }}
        </FetchedPart>
      </RowsSection>
    </PageFrame>
  );
});

const trackOrder = (name: string) => trackRewards(`Rewards Certificate History Sort By ${name}`);

const styles = StyleSheet.create({
  more: { paddingVertical: 32 },
  none: { textAlign: 'center', paddingVertical: 24 },
});
