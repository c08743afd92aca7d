import { cta, html, image, pageTexts, spokenCta, spokenText, text } from '@/content/pageTexts';

/** What there is to redeem. */
export const balanceTexts = pageTexts('rewardsLandingPage', {
  picture: image('reward-card-background-image', 'assets/images/ui_images/image_reward_card.png'),
  rewardsBalance: html('rewards-balance-title', '<p>Rewards<br>Balance</p>\n'),
  useYourRewards: html('use-your-rewards-title', '<p>Use your<br>rewards</p>\n'),
  availableRewards: html('available-rewards-title', '<p>Available<br>rewards</p>\n'),
  yourRewards: text('your-rewards-text', 'Your rewards'),
  redeem: text('redeem-text', 'Redeem', 'Redeem your rewards balance in the catalog'),
  keepEarning: text('keep-earning-text', 'Keep earning'),
  description: text('rewards-card-description', ''),
  noAmount: text('rewards-tile-description', 'Find your rewards balance and recent activity.'),
  belowMinimum: text(
    'minimum_amount_redeem_text',
    "You're almost there! The minimum amount to redeem is ${{minimumAmount}}.",
  ),
  negative: text(
    'negative-reward-desc-text',
    'Oops. You have negative rewards right now. Go shopping to earn some back.',
  ),
  allRedeemed: text('redeemed-all-rewards-desc-text', 'You’ve redeemed all your rewards. Go get some more?'),
  none: text('no-rewards-desc', 'You don’t have any rewards right now. Start shopping to earn some!'),
  /** Empty where the brand has no web site for its rewards. */
  brandWebsiteUrl: text('rewards-brand-website-url', ''),
});

export const rewardWords = pageTexts('rewardsLandingPage', {
  points: text('reward-points-text', 'points'),
  /** Below an amount of them. */
  pointsLabel: text('reward-program-type-points', 'Points'),
});

export const landingTexts = pageTexts('rewardsLandingPage', {
  background: image('reward-landing-page-background-image', 'assets/images/ui_images/bg_transactions_statements.png'),
  reflectTime: text(
    'reward-reflect-time-text',
    'Rewards Balance may take 24-48 hours to reflect earnings after purchases',
  ),
  terms: text('reward-terms-and-conditions-text', 'Reward Terms and Conditions', 'Rewards terms and conditions'),
  activityTitle: text('recent-rewards-activity-text', 'REWARDS ACTIVITY'),
  activityDescription: html(
    'recent-rewards-activity-description',
    '<p>Every eligible purchase on your {{clientName}} {{cardName}} earns dollars.</p>',
  ),
  reviewAllActivity: text('review-all-activity-text', 'Review all activity', 'Review your rewards activity'),
  usefulLinks: text('useful-links-text', 'USEFUL LINKS'),
  programDetails: text('program-details-text', 'Program details ', 'Go to Rewards and Benefits page'),
  faqs: text('rewards-faq-text', 'Rewards FAQs', 'Review rewards FAQs'),
});

/** Points for a number of purchases. */
export const boosterTexts = pageTexts('rewardsLandingPage', {
  wantMore: text('reward-want-more-points-text', 'Want More {{type}}?'),
  youEarnedIt: text('reward-you-earned-more-points-text', 'You earned it!'),
  getMore: text(
    'reward-get-more-points-text',
    'Get {{percent}} extra {{type}} once you reach {{number}} purchases in a billing cycle.',
  ),
  earnedMore: text(
    'reward-earned-more-points-text',
    'Your {{percent}} extra points will be reflected when your new fulfillment period begins.',
  ),
  startShopping: text('rewards-start-shopping-text', 'Spend more, earn more!'),
  purchasesToGo: text('rewards-purchases-to-go-text', '{{countLeft}} purchases to go!'),
  gotExtra: text('rewards-congrats-got-extra-text', 'Congrats, you get extra {{type}}!'),
  spokenStartShopping: spokenText(
    'accessibility-rewards-start-shopping-text',
    'You made {{n}} purchases this billing cycle',
  ),
  spokenPurchasesToGo: spokenText(
    'accessibility-rewards-purchases-to-go-text',
    'You made {{n}} purchases this billing cycle',
  ),
  spokenGotExtra: spokenText(
    'accessibility-rewards-congrats-got-extra-text',
    'You made {{n}} purchases this billing cycle',
  ),
  recentActivity: text(
    'rewards-review-recent-activity-text',
    'Recent rewards activity',
    'Continue to rewards activity',
  ),
  issueTitle: text('rewards-booster-technical-issue-title', "We're Experiencing a Technical Issue"),
  issue: text(
    'rewards-booster-technical-issue-desc',
    "Your number of purchase toward extra points can't be displayed. Our team is working to resolve this as soon as possible. Please try again later",
  ),
});

export const offersTexts = pageTexts('rewardsLandingPage', {
  title: text('card-partners-text', 'FEATURED OFFERS'),
  picture: image('polka-dots-image', 'assets/images/ui_images/polka_dots.png'),
  expectTheBest: text('expect-the-best-text', 'Expect the best'),
  description: text('card-partner-description-text', 'Make everyday purchases more rewarding with Amex Offers.'),
  explore: text('card-partner-explore-offers-cta', 'Explore offers'),
  spokenExplore: spokenText('explore-offers-text', 'Explore offers from American Express'),
  /** Empty where there is nothing to explore. */
  exploreLink: text('reward-explore-offers-link', ''),
});

/** What the card and its catalogue offer; the rest comes with these blocks themselves. */
export const perksTexts = pageTexts('rewardDetailPage', {
  itemCount: spokenText('multi-brand-rewards-items-length', 'List of {{value}} items'),
  reviewFullList: cta('review-full-list-cta', 'Review full list', 'Review full list of perks'),
  spokenAccessFullCatalog: spokenCta('access-full-catalog-cta', 'Continue to redeem in the catalog'),
});

/** In the place of a balance that the bank could not find out. */
export const balanceFailureTexts = pageTexts('secureHomePage', {
  title: text('secure-home-current-reward-error-header', 'Current rewards'),
  message: text(
    'secure-home-current-reward-error-disc',
    'We’re experiencing a technical issue that may display your rewards balance incorrectly. Our team is working to resolve this as soon as possible. Please try again later.',
  ),
});
