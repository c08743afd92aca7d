import { pageTexts, spokenText, text } from '@/content/pageTexts';

export const bottomBarTexts = pageTexts('brandSpecficCommonIcons', {
  home: text('home-page-bottom-navigation-home', 'Home', 'Home'),
  payment: text('home-page-bottom-navigation-payment', 'Payments', 'Make and edit payments'),
  rewards: text('home-page-bottom-navigation-reward', 'Rewards', 'My rewards'),
  settings: text('home-page-bottom-navigation-more', 'More', 'More account features.'),
});

export const unreadTexts = pageTexts('commonIcons', {
  moreSmcCount: spokenText('home-page-bottom-navigation-more-smc-count', 'You have {{count}} secure messages.'),
});
