import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { HomeTile } from '@/components/frames/HomeTile';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { fillText } from '@/content/placeholders/fillValues';
import { useController } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { usableCertificates } from '../controllers/certificates';
import { trackRewards } from '../controllers/trackRewards';
import { type RewardCertificate, RewardCertificatesRepository } from '../data/rewardCertificates';
import { certificatesTexts as texts } from '../texts/certificateTexts';
import { CertificateTicket } from './CertificateTicket';
import { PageSection } from './PageSection';

const shownCount = 2;

/** The first certificates that can be used, and the way to the others. */
export const CurrentCertificates = observer(function CurrentCertificates() {
  return (
    <PageSection testID="currentRewardsContainer" title={texts.currentRewards} hasLargeTitle>
      <FetchedPart of={useController(RewardCertificatesRepository)}>
        {all => <UsableCertificates certificates={usableCertificates(all)} />}
      </FetchedPart>
    </PageSection>
  );
});

interface CertificatesProps {
  certificates: readonly RewardCertificate[];
}

const UsableCertificates = observer(function UsableCertificates({ certificates }: CertificatesProps) {
  // The page has opened before anybody knew how many there are.
  useTrackedPage('Rewards', { loggedIn: true, certificatesCount: String(certificates.length) });
  return certificates.length > 0 ? <FirstCertificates certificates={certificates} /> : <NoCertificates />;
});

const FirstCertificates = observer(function FirstCertificates({ certificates }: CertificatesProps) {
  const shown = certificates.slice(0, shownCount);
  return (
    <>
      <CertificateTickets certificates={shown} />
      <AppText testID="certificatesListLengthKey" token="bodyText2" style={styles.centred}>
        {fillText(texts.shownCount, { filteredCertificates: shown.length, certificates: certificates.length })}
      </AppText>
      {certificates.length > shownCount ? (
        <SecondaryButton
          testID="certificateReviewAllBtntKey"
          aria-label={texts.reviewAllAccessibility}
          onPress={reviewAll}
        >
          {texts.reviewAll}
        </SecondaryButton>
      ) : null}
    </>
  );
});

function reviewAll() {
  trackRewards('Rewards Certificates Review All Certificates Link');
  void RewardsRoutes.pushRewardsCertificates();
}

export const CertificateTickets = observer(function CertificateTickets({ certificates }: CertificatesProps) {
  return (
    <NamedGroup
      role="list"
      testID="certificatesListKey"
      aria-label={fillText(texts.count, { value: certificates.length })}
      style={styles.tickets}
    >
      {certificates.map((certificate, index) => (
        <CertificateTicket key={index} certificate={certificate} index={index} />
      ))}
    </NamedGroup>
  );
});

/** Says so after a good answer only. */
export const NoCertificates = observer(function NoCertificates() {
  const { primary } = useDesignTheme().colors;
  return (
    <HomeTile testID="certificateErrorWidgetKey" style={styles.none}>
      <View style={styles.foot}>
        <ImageSourceView source={texts.nonePicture} fit="cover" tint={primary} style={styles.wave} />
      </View>
      <AppText role="heading" token="headline9">
        {texts.noneTitle}
      </AppText>
      <AppText token="bodyText1">{texts.none}</AppText>
    </HomeTile>
  );
});

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  tickets: { gap: 16 },
  none: { overflow: 'hidden', paddingBottom: 84 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 72 },
  // As wide as the card; its lower half is out of sight.
  wave: { aspectRatio: 375 / 160 },
});
