import { html, pageTexts, text } from '@/content/pageTexts';

/** Said to those who cannot set it up now. */
export const autoPayNotEligibleTexts = pageTexts('secureHomePage', {
  autoPayNotEligibleErrorTitle: text('auto-pay-not-eligible-error-title', "You can't set up autopay right now"),
  autoPayNotEligibleErrorDesc: html(
    'auto-pay-not-eligible-error-desc',
    '<p>Please try again after {{paymentCutOffTime}} on {{nextBillingDate}}, when your next billing cycle starts.</p>',
  ),
});
