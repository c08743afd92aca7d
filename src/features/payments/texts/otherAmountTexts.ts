import { pageTexts, spokenImage } from '@/content/pageTexts';

export const otherAmountTexts = pageTexts('setupAutomaticPaymentsMainPage', {
  clearButton: spokenImage(
    'auto-pay-amount-clear-button',
    'Select the x and enter at least $1 and enter an other amount of at least $1',
  ),
});
