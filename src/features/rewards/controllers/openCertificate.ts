import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { withLoader } from '@/components/loader/withLoader';
import { controllerOf } from '@/core/scopes/useController';
import { showCertificate } from '../components/showCertificate';
import { getCertificateBarCode } from '../data/certificateBarCode';
import type { RewardCertificate } from '../data/rewardCertificates';
import { RewardsPropertiesRepository } from '../data/rewardsProperties';
import { certificateDialogTexts as texts } from '../texts/certificateTexts';
import { refuseDuringUpgrade } from './refuseDuringUpgrade';
import { trackRewards } from './trackRewards';

const failureId = 'certificate-bar-code-error-alert';

/** Shows a certificate for the till, on a screen that its scanner can read. */
export async function openCertificate(certificate: RewardCertificate) {
  if (refuseDuringUpgrade()) return;
  trackRewards('Reward Certificates Access Certificate Link');
  const banners = controllerOf(AlertBannerManager);
  const [barCode] = await withLoader(() =>
    Promise.all([
      getCertificateBarCode(certificate.certificateNo),
      // They decide what of it is shown.
      controllerOf(RewardsPropertiesRepository).get(),
    ]),
  );
  if (!barCode.isRight()) {
    banners.addAlert({
      alertId: failureId,
      alertType: 'importantAlert',
      alertTitle: texts.failureTitle,
      content: texts.failure,
    });
    return;
  }
  banners.removeAlertsById(failureId);
  await showCertificate(certificate, barCode.value);
}
