import { observer } from 'mobx-react-lite';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useController } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { CertificateTickets, NoCertificates } from '../components/CurrentCertificates';
import { sortUsableCertificates, usableCertificates } from '../controllers/certificates';
import { RewardCertificatesRepository } from '../data/rewardCertificates';
import { activityDetailTexts } from '../texts/activityTexts';
import { certificatesTexts as texts } from '../texts/certificateTexts';

/** All certificates that can be used. */
export const RewardsCertificatesPage = observer(function RewardsCertificatesPage() {
  const certificates = useController(RewardCertificatesRepository);
  return (
    <PageFrame
      background={activityDetailTexts.background}
      header={<AccountHeaderBanner onBack={() => router.pop()} />}
      title={texts.title}
      onRefresh={certificates.load}
    >
      <FetchedPart of={certificates}>
        {all => {
          const usable = sortUsableCertificates(usableCertificates(all));
          return usable.length > 0 ? <CertificateTickets certificates={usable} /> : <NoCertificates />;
        }}
      </FetchedPart>
    </PageFrame>
  );
});
