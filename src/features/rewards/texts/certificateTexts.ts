import { cta, html, image, options, pageTexts, spokenImage, spokenText, text } from '@/content/pageTexts';

export const certificatesTexts = pageTexts('rewardCertificates', {
  title: text('rewards-certificates-title', 'Rewards Certificates'),
  currentRewards: text('rewards-access-certificates-current-rewards', 'Current Rewards'),
  count: spokenText('rewards-certificates-items-length-accessibility', 'List of {{value}} items'),
  shownCount: text(
    'rewards-certificates-length-display',
    'Displaying {{filteredCertificates}} of {{certificates}} certificates',
  ),
  reviewAll: cta('rewards-certificates-review-all', 'Review all', 'Review all certificates'),
  noneTitle: text('rewards-certificate-error-title', 'No available certificates'),
  none: text(
    'rewards-certificate-error-message',
    'Here’s where you’ll find your certificates once they’re ready for you to use.',
  ),
  nonePicture: image('rewards-certificate-error-wave-bg', 'assets/images/ui_images/wave_background.png'),
  picture: image('icon-rewards-certificate-bg', 'assets/images/icons/icon_rewards_certificate_bg.png'),
  access: text('rewards-access-certificates', 'Access Certificate', 'Continue to access certificate detail'),
  reward: text('rewards-access-certificates-reward', 'Reward'),
  redeemInStore: text('rewards-access-certificates-redeem-in-store', 'Redeem in store or online'),
  earned: text('rewards-access-certificates-earned', 'EARNED: '),
  expires: text('rewards-access-certificates-expires', 'EXPIRES: '),
});

export const certificateDialogTexts = pageTexts('rewardCertificates', {
  title: text('reward-certificate-access-dialog-title', '${{rewardAmt}} {{clientName}} Credit Card Reward'),
  description: text(
    'reward-certificate-access-dialog-description',
    'Present your reward for one-time use at {{clientName}} in store or online, with purchase on your {{clientName}} {{cardName}}.',
  ),
  barCode: text('reward-certificate-access-dialog-bar-code-label', 'Your credit card reward code'),
  number: text('reward-certificate-access-dialog-reward-number-text', 'Reward Number'),
  pin: text('reward-certificate-access-dialog-pin-number-text', 'PIN Number'),
  termsTitle: text('reward-certificate-access-dialog-terms-label', 'Certificate Terms and Conditions'),
  terms: html(
    'reward-certificate-access-dialog-terms-content',
    '<p>This certificate can be used once, with your {{clientName}} {{cardName}}. It cannot be combined with other offers or exchanged for cash, and it is not issued again when it is lost or has expired.</p>',
  ),
  close: cta('reward-certificate-access-dialog-close-cta', 'Close', 'Close the reward'),
  closeIcon: spokenImage('biometric-trigger-dialog-close-icon', 'Close the Reward'),
  failureTitle: text('rewards-certificate-error-message-title', 'Unable to load certificate'),
  failure: html(
    'rewards-certificate-error-message',
    '<p>Oops, we can’t display your certificate. We’re resolving a technical issue as quickly as possible. Please try again later.</p>',
  ),
});

const sortOption = (label: string) => ({ value: label, label });

export const certificateHistoryTexts = pageTexts('rewardCertificates', {
  background: image(
    'review-rewards-certificate-history-page-background',
    'assets/images/ui_images/bg_transactions_statements.png',
  ),
  title: text('certificate-history-title', 'Certificate History'),
  heading: text('certificate-history-heading', 'CERTIFICATE HISTORY'),
  description: text(
    'certificate-history-description',
    'Every eligible purchase on your {{clientName}} {{cardName}} earns dollars.',
  ),
  /** On the page that shows the first of them. */
  sectionTitle: text('certificate-history', 'CERTIFICATE HISTORY'),
  reviewAll: cta('review-all-history', 'Review all history'),
  sortHint: text('recent-reward-certificate-option-hint-text', 'Sort by Most Recent Date'),
  /** The order of these four is what they do. */
  sortOptions: options('rewards-certificate-history-dropdown-list', [
    sortOption('Sort by Most Recent Date'),
    sortOption('Sort by Oldest Date'),
    sortOption('Sort by Dollars - High to Low'),
    sortOption('Sort by Dollars - Low to High.'),
  ]),
  loadMore: cta('rewards-certificate-load-more', 'Load More'),
  usedOn: text('used-on-date-text', 'Used on {{formattedDate}}'),
  expiredOn: text('expired-on-date-text', 'Expired on {{formattedDate}}'),
  amount: text('reward-certificate-amount', '${{rewardCertificateAmount}}'),
  fulfilledOn: text('formatted-fulfil-date', '{{formattedFulfillDate}}'),
});

/** How far the next certificate is. */
export const trackerTexts = pageTexts('rewardCertificates', {
  title: text('reward-tracker-current-reward-title', 'Your reward tracker'),
  header: text(
    'rewards-tracker-header',
    'You have {{availablePoints}} {{rewardType}} available \n Earn more {{rewardType}} in reward dollars',
  ),
  dollarsCopy: text('rewards-tracker-dollar-sub-copy', 'Unlock a $5 reward certificate for every $100 you earn.'),
  pointsCopy: html(
    'rewards-tracker-points-sub-copy',
    '<p>Unlock a $25 certificate for every $250 spent.<sup>2</sup></p>',
  ),
  dollarsToGo: text('rewards-tracker-dollars-to-go', '{{nextRewardPoints}} in rewards to go!'),
  pointsToGo: text('rewards-tracker-points-to-go', '{{nextRewardPoints}} {{rewardType}} to go!'),
  moreDetails: text('rewards-tracker-more-details', 'More details', 'More details about earning rewards'),
  moreDetailsContent: html(
    'rewards-tracker-more-details-content',
    '<p>Every eligible purchase brings you closer to your next certificate.</p>',
  ),
  keepEarning: text('rewards-tracker-keep-earning', 'Keep earning', 'Keep earning by shopping online'),
  certificatesEarned: text('rewards-tracker-certificates-earned-text', 'Certificates earned:'),
  amountEarned: text('rewards-tracker-certificates-amount-earned-text', 'Amount earned:'),
  issueTitle: text('rewards-certificate-tracker-error-title', "We're Experiencing a Technical Issue"),
  issue: text(
    'rewards-certificate-tracker-error-message',
    "Your number of purchase toward extra points can't be displayed. Our team is working to resolve this as soon as possible. Please try again later",
  ),
  /** Empty where the brand sells nothing online. */
  partnerSiteUrl: text('rewards-tracker-brand-partner-site-url', ''),
});
