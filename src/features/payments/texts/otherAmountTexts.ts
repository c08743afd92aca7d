import { pageTexts, spokenImage, spokenText } from '@/content/pageTexts';

export const otherAmountTexts = pageTexts('setupAutomaticPaymentsMainPage', {
  clearButton: spokenImage(
    'auto-pay-amount-clear-button',
    'Select the x and enter at least $1 and enter an other amount of at least $1',
  ),
});

export const otherAmountLabelTexts = pageTexts('automaticPaymentSetPaymentPreferences', {
  label: spokenText('other-amount-field-accessibility-text', 'Enter an amount for your monthly payment'),
});
