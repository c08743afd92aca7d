import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AlertBannerManager, SecureAlert } from '@/components/alerts/AlertBannerManager';
import { refuseWithoutNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { withLoader } from '@/components/loader/withLoader';
import { fillHtml } from '@/content/placeholders/fillValues';
import type { emailAgreement } from '@/core/account/emailAgreement';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';

interface TermsEmail {
  send(): ReturnType<typeof emailAgreement>;
  /** By which the bank's measurements know it. */
  timedAs: string;
  alertId: string;
  texts: Record<'sentTitle' | 'sent' | 'failedTitle' | 'failed', string> & { closeSent?: string };
  /** Sends it again. In the bank's own texts the link for that can have no aim. */
  retryLink: string;
  track(isSent: boolean, title: string): void;
}

/** Lets the bank e-mail an agreement. Gives the banner that tells of it; undefined when there is no network. */
export async function emailTerms(email: TermsEmail): Promise<SecureAlert | undefined> {
  const { send, timedAs, alertId, texts, retryLink, track } = email;
  if (await refuseWithoutNetwork()) return undefined;
  const answer = await PerformanceMonitor.timeAction(timedAs, () => withLoader(send));
  const isSent = answer.isRight();
  const alertTitle = isSent ? texts.sentTitle : texts.failedTitle;
  track(isSent, alertTitle);
  return {
    ...SecureAlert.empty,
    // The one takes the other's place when the e-mail goes out after all.
    alertId,
    alertType: isSent ? 'infoAlert' : 'importantAlert',
    alertTitle,
    content: fillHtml(isSent ? texts.sent : texts.failed.replace('href="/"', `href="${retryLink}"`), {
      email: controllerOf(SharedDataRepository).value?.email ?? '',
    }),
    closeIconAccessibilityText: (isSent && texts.closeSent) || null,
  };
}

/** Sends an e-mail from a page, which shows the banner. */
export const fromPage = (email: () => Promise<SecureAlert | undefined>) => async () => {
  const banner = await email();
  if (banner) controllerOf(AlertBannerManager).addAlert(banner);
};
