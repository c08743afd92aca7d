import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { askWhenConnected } from '@/components/loader/askWhenConnected';
import { fillHtml } from '@/content/placeholders/fillValues';
import { emailAgreement } from '@/core/account/emailAgreement';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { agreementEmailTexts as texts } from '../accountVantelPageTexts';

/** Under this name the links in texts lead here. */
export const emailTermsLink = '/AccountVantelEmailTerms';

/** Sends the agreement to the cardholder's e-mail address; a banner says what has become of that. */
export const emailAccountVantelTerms = () =>
  askWhenConnected(async () => {
    track();
    const answer = await PerformanceMonitor.timeAction('Email Account Vantel T&C', () =>
      emailAgreement('accountVantel'),
    );
    // Without a word from the bank nobody knows whether anything is on its way.
    return answer.getOrElse(() => '') ? tellThatItIsSent : tellOfFailure;
  });

const tellThatItIsSent = () => addBanner({ alertTitle: texts.sentTitle, content: texts.sent });

function tellOfFailure() {
  track(texts.failedTitle);
  // The text has a link without an aim: it sends the e-mail again.
  const content = texts.failed.replace('href="/"', `href="${emailTermsLink}"`);
  addBanner({ alertType: 'importantAlert', alertTitle: texts.failedTitle, content });
}

const addBanner = ({ content, ...banner }: { alertType?: 'importantAlert'; alertTitle: string; content: string }) =>
  controllerOf(AlertBannerManager).addAlert({
    ...banner,
    alertId: 'account-vantel-email',
    page: 'accountVantel',
    content: fillHtml(content, { email: controllerOf(SharedDataRepository).value?.email ?? '' }),
  });

const track = (errorMessageContent?: string) =>
  AdobeAnalyticsServices.adobeTrackAction('Account Vantel', 'Account Vantel Email Terms', {
    loggedIn: true,
    errorMessageContent,
  });
