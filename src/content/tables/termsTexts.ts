import { pageTexts, text } from '../pageTexts';

/** The ways to keep a copy of what is agreed to. */
export const termsTexts = pageTexts('cardAlertsLanding', {
  email: text('card-alerts-email-terms-text', 'Email terms'),
  print: text('card-alerts-print-terms-text', 'Print terms'),
});
