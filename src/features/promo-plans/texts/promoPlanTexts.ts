import { cta, html, image, pageTexts, spokenCta, spokenText, text } from '@/content/pageTexts';

/** What the home and the pages of the plans share. */
export const homePlanTexts = pageTexts('secureHomePage', {
  title: text('promotional-plan-title', 'Promotional Plans'),
  description: text('promotional-plan-description', 'Review details of your current promotional plans.'),
  expiration: text('promotional-plan-expiration-date', 'Expiration'),
  expiresSoon: text('promotional-plan-expires-soon', 'Expires Soon'),
  review: cta('promotional-plan-review-promo-plans-cta', 'Review promotional plans'),
  alarm: image('secure-home-promo-plans-expire-alarm', 'assets/images/ui_images/icons8-alarm-on-96 3.png'),
});

export const promoPlanTexts = pageTexts('promoPlans', {
  background: image('promo-plans-bg-image', 'assets/images/ui_images/bg_promo_plans.png'),
  description: html(
    'review-promotional-plan-description',
    '<p>This page includes details about your current promotional plans. Please refer to your <a href="/Statements.html"><b>statement</b></a> for additional information.</p>\n',
  ),
  makePayment: cta('promo-plan-make-payment-cta', 'Make a payment', 'Make a payment'),
  currentPlans: text('label-current-promo-plan-text', 'Current Promotion Plan'),
  listOfPlans: spokenText('review-promo-plan-list-accessibility-text', 'List of {{promoPlansCount}} promotional plans'),
  openPlan: spokenText('promo-plan-expanded-accessibility-description', '{{planDescription}} expand for plan details'),

  balance: text('promotional-plan-balance', 'Plan Balance'),
  planId: text('promotional-plan-type', 'Plan ID'),
  plan: text('promotional-plan-type-description', 'Plan'),
  originalAmount: text('promotional-plan-original-purchase-amt', 'Original Amount'),
  purchaseDate: text('promotional-plan-purchase-date', 'Original Purchase Date'),
  accruedInterest: html(
    'promotional-plan-accrued-interest-amt',
    'Your total accrued interest as of last statement is ${{accruedInterestAmount}}. Pay your remaining balance by {{purchaseDate}} to avoid additional interest.',
  ),
  alert: spokenText('promotional-plan-alert-content', 'Alert'),

  learnMore: cta('promotional-plan-learn-more-cta', 'Learn more'),
  learnMoreSpoken: spokenText(
    'promotional-plan-learn-more-dialog-accessibility-text',
    'Learn more about {{planDescription}} opens a dialog',
  ),
  closeLearnMore: cta('promo-plan-learn-more-close-cta', 'Close', 'Close the dialog'),

  expiresSoonTitle: text('promo-plans-expires-soon-dialog-title', 'Promotional Plan Expiring Soon'),
  expiresSoonMessage: html(
    'promo-plans-expiration-dialog',
    '<p>You have a promotional plan expiring soon.</p><br><br>\n  <p>Promotional plan information is accurate as of your last billing statement balance. Please review your most recent <a href="/Statements.html" title=“Navigate to Statements Page”>statement</a> for detailed information.</p>',
  ),
  expiresSoonClose: spokenText('promo-Plans-Expires-Soon-Dialog-Close-Accessibility', 'Close dialog'),
  expiresSoonContinue: spokenCta('promo-Plans-Expires-Soon-Dialog-Continue-Accessibility', 'Continue to choose amount'),
});

export const continueTexts = pageTexts('billpayAddPaymentSourceDialog', {
  continueCta: cta('billpay-dialog-continue-cta', 'Continue'),
});

const learnMoreText = (interest: string) =>
  `Your plan will display as <b>{{planName}}</b> throughout the Tessel Financial app.<br><br>${interest} A promotional plan transaction fee may apply. Review your Credit Card Agreement for your terms.`;

const minimumPayments =
  'Minimum payments are required for each credit plan.<br><br>Minimum payments are NOT guaranteed to pay the promotional purchase balance. You may have to make additional payments to avoid';

/** How a kind of plan is called, and what it means. */
export const planTypeTexts = pageTexts('promoPlans', {
  revolving: text('promo-plan-revolving-balance-plan-text', 'Revolving Balance'),
  cashRevolving: text('promo-plan-cash-revolving-plan-text', 'Cash Revolving'),
  balanceTransfer: text('promo-plan-balance-transfer-plan-text', 'Balance Transfer'),
  lowApr: text('promo-plan-low-apr-equal-pay-plan-text', 'Low APR, Equal Pay Plan'),
  waivedInterest: text('promo-plan-waived-interest-plan-text', 'Waived Interest Plan'),
  deferredInterest: text('promo-plan-deferred-plan-text', 'Deferred Interest Plan'),

  deferredInterestName: text('promo-plan-deferred-plan-desc-text', 'MNTH DF INT PY RQ or MNTH DF INT LOW PMT'),
  aboutUsual: html(
    'promo-plan-learn-more-desc',
    learnMoreText(
      `Interest will be charged to your account from the purchase date if the promotional plan balance is not paid in full within the promotional period. ${minimumPayments} accrued interest charges.`,
    ),
  ),
  aboutWaivedInterest: html(
    'promo-plan-learn-more-wvi-desc',
    learnMoreText(
      `Interest will be charged to your account from the end of the promotional period on any remaining promotional plan balance. ${minimumPayments} paying interest charges.`,
    ),
  ),
  aboutLowApr: html(
    'promo-plan-learn-more-low-apr-desc',
    learnMoreText(
      `Interest is charged from the purchase date at the rate listed in the “APR during plan” section above. ${minimumPayments} paying interest charges.`,
    ),
  ),
});
