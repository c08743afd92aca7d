import { pageTexts, spokenImage, spokenText } from '@/content/pageTexts';

export const autoPayTexts = pageTexts('setupAutomaticPaymentsMainPage', {
  radioButtonTicked: spokenText('radio-button-ticked', 'Ticked radio button double tap to toggle'),
  radioButtonNotTicked: spokenText('radio-button-not-ticked', 'Not Ticked radio button double tap to toggle'),
  autoPayAmountClearButton: spokenImage(
    'auto-pay-amount-clear-button',
    'Select the x and enter at least $1 and enter an other amount of at least $1',
  ),
});
