import { pageTexts, text } from '@/content/pageTexts';

export const alertTermsTexts = pageTexts('cardAlertsLanding', {
  title: text('card-alerts-terms-and-conditions-title', 'Terms of Service'),
  email: text('card-alerts-email-terms-text', 'Email terms'),
  print: text('card-alerts-print-terms-text', 'Print terms'),
});
