import { issuer } from '@/content/issuer';
import { cta, html, image, pageTexts, text } from '@/content/pageTexts';

export const programTexts = pageTexts('rewardProgramDetailPage', {
  background: image(
    'rewards-program-details-background-image',
    'assets/images/ui_images/bg_transactions_statements.png',
  ),
  title: text('program-details-screen-header', 'Rewards and Benefits'),
  tagline: text('program-details-tagline', 'Your go-to card for cash back.'),
  /** Empty where the brand has no table of benefits. */
  tableHeader: text('program-details-table-header', ''),
  tableRow: html(
    'program-detail-row-desc',
    'Unlimited 2% cash back when you use the {{clientName}} {{cardName}}, redeemed as a statement credit or direct deposit.¹<br><br>No rewards caps, opt-ins, or categories to manage<br><br>No minimum redemption amount required<br><br>No expiration on rewards',
  ),
  clientName: text('rewards-program-details-client-name', 'Tessel Cashback'),
  cardName: text('rewards-program-details-card-name', 'Credit Card'),
  footnote: html(
    'program-detail-table-row-tooltip-desc',
    `<p>¹ This offer is exclusive to ${issuer.cardName} holders who are enrolled in the rewards program. Cash back can be redeemed as a statement credit or a direct deposit. The rewards program is provided by ${issuer.bankName} and its terms may change at any time; see the full Rewards Terms and Conditions in the policies and terms of this app. Credit card offers are subject to credit approval.</p><p>Card network names are trademarks of their owners. ${issuer.bankName} issues the card under the network’s license.</p>`,
  ),
  learnMore: text('rewards-program-details-learn-more', 'Learn More'),
  moreDetailsTitle: text('rewards-program-detail-tooltip-title', 'More Details'),
});

export const programTermsTexts = pageTexts('rewardDirectDepositPage', {
  terms: cta('terms-and-condition-cta', 'Reward Terms and Conditions.'),
});
