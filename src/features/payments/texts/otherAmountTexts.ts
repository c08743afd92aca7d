import { pageTexts, spokenImage } from '@/content/pageTexts';

export const otherAmountTexts = pageTexts('redeemYourRewardDollersPage', {
  clear: spokenImage('redeem-amount-clear-button', 'Clear'),
});
