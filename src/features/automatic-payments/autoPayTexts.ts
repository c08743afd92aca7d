import { html, pageTexts, spokenImage, spokenText, text } from '@/content/pageTexts';

export const autoPayTexts = pageTexts('setupAutomaticPaymentsMainPage', {
  radioButtonTicked: spokenText('radio-button-ticked', 'Ticked radio button double tap to toggle'),
  radioButtonNotTicked: spokenText('radio-button-not-ticked', 'Not Ticked radio button double tap to toggle'),
  autoPayAmountClearButton: spokenImage(
    'auto-pay-amount-clear-button',
    'Select the x and enter at least $1 and enter an other amount of at least $1',
  ),
});

/** Said to those who cannot set it up now. */
export const autoPayNotEligibleTexts = pageTexts('secureHomePage', {
  autoPayNotEligibleErrorTitle: text('auto-pay-not-eligible-error-title', "You can't set up autopay right now"),
  autoPayNotEligibleErrorDesc: html(
    'auto-pay-not-eligible-error-desc',
    '<p>Please try again after {{paymentCutOffTime}} on {{nextBillingDate}}, when your next billing cycle starts.</p>',
  ),
});
