import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { emailAgreement } from '@/core/account/emailAgreement';
import { accountVantelEmailTexts as texts } from '../texts/accountVantelPageTexts';
import { emailTerms, fromPage } from './emailTerms';

/** By this name links in texts send the e-mail. */
export const emailTermsLink = '/AccountVantelEmailTerms';

/** Lets the bank e-mail the terms. Gives the banner that tells of it; undefined when there is no network. */
export const emailAccountVantelTerms = () =>
  emailTerms({
    send: () => emailAgreement('accountVantel'),
    timedAs: 'Email Account Vantel T&C',
    alertId: 'account-vantel-email',
    texts,
    retryLink: emailTermsLink,
    track: (isSent, title) =>
      AdobeAnalyticsServices.adobeTrackAction('Account Vantel', 'Account Vantel Email Terms', {
        loggedIn: true,
        errorMessageContent: isSent ? undefined : title,
      }),
  });

export const emailAccountVantelTermsFromPage = fromPage(emailAccountVantelTerms);
