import { observer } from 'mobx-react-lite';
import { useFetched } from '@/components/loader/useFetched';
import { useController } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { pastCertificates, sortPastCertificates } from '../controllers/certificates';
import { trackRewards } from '../controllers/trackRewards';
import { RewardCertificatesRepository } from '../data/rewardCertificates';
import { RewardsPropertiesRepository } from '../data/rewardsProperties';
import { certificateHistoryTexts as texts } from '../texts/certificateTexts';
import { CertificateHistoryRow } from './CertificateHistoryRow';
import { RowsSection } from './RowsSection';

const shownCount = 3;

/** The latest certificates that were used or have expired. */
export const RecentCertificateHistory = observer(function RecentCertificateHistory() {
  useFetched(useController(RewardsPropertiesRepository));
  const past = pastCertificates(useController(RewardCertificatesRepository).value);
  return (
    <RowsSection
      title={texts.sectionTitle}
      footer={
        past.length >= shownCount ? (
          <SecondaryButton testID="recentRewardsCertificateHistory" onPress={reviewAll}>
            {texts.reviewAll}
          </SecondaryButton>
        ) : null
      }
    >
      {sortPastCertificates(past)
        .slice(0, shownCount)
        .map((certificate, index) => (
          <CertificateHistoryRow key={index} certificate={certificate} />
        ))}
    </RowsSection>
  );
});

function reviewAll() {
  trackRewards('Rewards Certificate History Review All History Link');
  void RewardsRoutes.pushCertificateHistory();
}
