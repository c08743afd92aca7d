import { pageTexts, text } from '@/content/pageTexts';

export const rewardWords = pageTexts('rewardsLandingPage', {
  points: text('reward-points-text', 'points'),
});
