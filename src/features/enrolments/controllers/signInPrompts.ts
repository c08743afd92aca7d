import { runInAction } from 'mobx';
import { AlertBannerManager, type SecureAlert } from '@/components/alerts/AlertBannerManager';
import { showTodaysWords } from '@/components/consent/showTodaysWords';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { stripHtml } from '@/core/util/formatting/html';
import { showEecaPrompt } from '../components/showEecaPrompt';
import { showEecaTerms } from '../components/showEecaTerms';
import { showPaperlessPrompt } from '../components/showPaperlessPrompt';
import { eecaPromptTexts, eecaAnswerTexts as texts } from '../texts/eecaTexts';
import { enrolledTexts } from '../texts/paperlessTexts';
import { tellPaperlessEnrolled } from './changePaperless';
import type { EecaPromptResult } from './EecaController';
import { showAccountVantelOfferIfDue } from './showAccountVantelOfferIfDue';
import { trackEeca } from './trackPrompts';

const settings = () => controllerOf(SharedDataRepository).value?.accountSettings;

/** What the bank itself wants to know after a sign-in, one question after the other. */
export async function askAfterSignIn() {
  if (settings()?.displayEecaNag) await askForEeca();
  else if (settings()?.displayPaperlessNagDuringLogin) await askForPaperless(hasAcceptedEeca());
  else await showAccountVantelOfferIfDue();
}

/** For links to the agreement: who has not accepted it yet can do so. */
export async function openEeca() {
  await showTodaysWords('electronicDocuments');
  await (hasAcceptedEeca() ? showEecaTerms('email') : askForEeca());
}

const hasAcceptedEeca = () => settings()?.eecaEnrollmentStatus === 'Y';

async function askForEeca() {
  const result = await showEecaPrompt();
  if (result === 'closed') return;
  setTimeout(tellEecaAnswer(result), bannerDelayMs);
  if (result !== 'failed' && settings()?.displayPaperlessNagDuringLogin) await askForPaperless(result === 'Y');
}

async function askForPaperless(isEecaAccepted: boolean) {
  const result = await showPaperlessPrompt(isEecaAccepted);
  if (result === 'readAgreement') return askForEeca();
  if (result === 'closed') return;
  const account = controllerOf(SharedDataRepository);
  if (result === 'postponed') account.updateSettings({ displayPaperlessNagDuringLogin: false });
  if (result === 'enrolled') tellPaperlessEnrolled();
  if (result === 'failed') controllerOf(AlertBannerManager).addAlert(notSavedBanner());
  if (result === 'unknown') controllerOf(AlertBannerManager).addAlert(doubtBanner());
  await showAccountVantelOfferIfDue();
}

/** People see first that the question has gone. */
const bannerDelayMs = 1000;

/** Finds its controllers now: after a log-out they are nobody's. */
function tellEecaAnswer(result: EecaPromptResult) {
  const account = controllerOf(SharedDataRepository);
  const banners = controllerOf(AlertBannerManager);
  const { trackedAs, ...banner } = eecaBanners[result]();
  trackEeca(trackedAs, { dismissableAlertContent: stripHtml(`${banner.alertTitle}, ${banner.content}`) });
  return () =>
    runInAction(() => {
      // First: the bank has a banner of its own for those who want to be reminded, whose place ours takes.
      if (result !== 'failed') account.updateSettings({ displayEecaNag: false, eecaEnrollmentStatus: result });
      // They may have put it off first.
      if (result === 'Y') banners.removeAlertsById(reminderId);
      banners.addAlert(banner);
    });
}

const reminderId = 'eeca-enrollment--status-alert';

const notSavedBanner = (): Partial<SecureAlert> => ({
  alertType: 'importantAlert',
  alertTitle: texts.failedTitle,
  content: texts.failed,
});

const doubtBanner = (): Partial<SecureAlert> => ({
  alertType: 'importantAlert',
  alertTitle: enrolledTexts.title,
  content: enrolledTexts.outcomeUnknown,
});

const eecaBanners: Record<EecaPromptResult, () => Partial<SecureAlert> & { trackedAs: string }> = {
  Y: () => ({
    trackedAs: 'Updated EECA Terms Accepted Successfully',
    alertId: 'eeca-tnc-accepted-success-alert',
    alertTitle: texts.acceptedTitle,
    content: texts.accepted,
    closeIconAccessibilityText: eecaPromptTexts.closeAccepted,
  }),
  R: () => ({
    trackedAs: 'Updated EECA Terms Remind Me Later',
    alertId: reminderId,
    alertType: 'importantAlert',
    alertTitle: texts.laterTitle,
    content: texts.later,
    closeIconAccessibilityText: texts.closeLater,
  }),
  failed: () => ({ trackedAs: 'Updated EECA Terms Accepted Technical Error', ...notSavedBanner() }),
};
