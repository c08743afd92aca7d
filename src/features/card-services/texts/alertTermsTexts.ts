/*
 * Holds the title of the alert terms, filed under the alerts landing page.
 */
import { pageTexts, text } from '@/content/pageTexts';

export const alertTermsTexts = pageTexts('cardAlertsLanding', {
  title: text('card-alerts-terms-and-conditions-title', 'Terms of Service'),
});
