import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { emailAgreement } from '@/core/account/emailAgreement';
import { eecaEmailTexts } from '../texts/eecaTexts';
import { emailTerms, fromPage } from './emailTerms';
import { trackEeca } from './trackPrompts';

/** Lets the bank e-mail the agreement. Gives the banner that tells of it; undefined when there is no network. */
export const emailEeca = () =>
  emailTerms({
    // The bank also measures the request alone.
    send: () => PerformanceMonitor.timeAction('Email Paperless T&C', () => emailAgreement('paperless')),
    timedAs: 'EECA Email',
    alertId: 'eeca-email-alert',
    texts: eecaEmailTexts,
    retryLink: '/eeca-paperless-try-again',
    track: (isSent, dismissableAlertContent) =>
      trackEeca(`Updated EECA Terms Prompt Email ${isSent ? 'Successfully' : 'Not'} Sent`, { dismissableAlertContent }),
  });

export const emailEecaFromPage = fromPage(emailEeca);
