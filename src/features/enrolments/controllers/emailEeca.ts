import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AlertBannerManager, SecureAlert } from '@/components/alerts/AlertBannerManager';
import { refuseWithoutNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { withLoader } from '@/components/loader/withLoader';
import { fillHtml } from '@/content/placeholders/fillValues';
import { emailAgreement } from '@/core/account/emailAgreement';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { eecaEmailTexts as texts } from '../eecaTexts';

/** Lets the bank e-mail the agreement. Gives the banner that tells of it; undefined when there is no network. */
export async function emailEeca(): Promise<SecureAlert | undefined> {
  if (await refuseWithoutNetwork()) return undefined;
  const answer = await PerformanceMonitor.timeAction('EECA Email', () => withLoader(() => emailAgreement('paperless')));
  const isSent = answer.isRight();
  const title = isSent ? texts.sentTitle : texts.failedTitle;
  const action = `Updated EECA Terms Prompt Email ${isSent ? 'Successfully' : 'Not'} Sent`;
  AdobeAnalyticsServices.adobeTrackAction('Updated EECA Prompt', action, {
    loggedIn: true,
    dismissableAlertContent: title,
  });
  return {
    ...SecureAlert.empty,
    // The one takes the other's place when the e-mail goes out after all.
    alertId: 'eeca-email-alert',
    alertType: isSent ? 'infoAlert' : 'importantAlert',
    alertTitle: title,
    content: fillHtml(isSent ? texts.sent : texts.failed, {
      email: controllerOf(SharedDataRepository).value?.email ?? '',
    }),
    closeIconAccessibilityText: isSent ? texts.closeSent : null,
  };
}

/** The same from a page, which shows the banner. */
export async function emailEecaFromPage() {
  const banner = await emailEeca();
  if (banner) controllerOf(AlertBannerManager).addAlert(banner);
}
