import { cta, html, image, pageTexts, spokenCta, spokenImage, spokenText, text } from '@/content/pageTexts';

/** What is owed, and what is planned about it. */
export const paymentTileTexts = pageTexts('secureHomePage', {
  currentBalance: text('secure-home-current-balance-text', 'CURRENT BALANCE'),
  statementBalance: text('secure-home-statement-balance-text', 'Statement Balance: $'),
  availableCredit: text('secure-home-available-credit-text', 'Available Credit: $'),
  creditLimit: text('secure-home-credit-limit-text', 'Credit Limit: $'),
  minimumPayment: text('secure-home-minimum-payment-text', 'Minimum Payment: $'),
  pay: cta('secure-home-pay-cta', 'Pay', 'Continue to make a payment'),
  goToPayments: cta('secure-home-go-to-payments-cta', 'Go to payments', 'Go to Payment Info page'),
  paymentScheduled: text('scheduled-payment-text', 'Payment scheduled:'),
  multiplePayments: text('secure-home-multiple-payments', 'Multiple payments scheduled'),
  checkPaymentActivity: spokenText('check-payment-activity-payment-text', 'Check payment activity'),
  nextAutoPay: text('secure-home-next-autopay', 'Next autopay: '),
  autopay: text('secure-home-autopay-text', 'Autopay: '),
  notEnrolled: text('secure-home-autopay-not-enrolled', 'Not enrolled'),
  /** After a payment that the balance does not know yet. */
  yourPaymentIsScheduled: html(
    'your-payment-is-scheduled',
    '<p>Your payment is scheduled. Your account balance should update within 2 business days from your scheduled payment date.</p><p><a href="/PaymentActivity.html">Review scheduled payments</a></p>',
  ),
});

export const paymentMenuTexts = pageTexts('secureHomePage', {
  menu: spokenImage('secure-home-info-icon', 'Select payment menu'),
  close: text('pay-dialog-close-menu-text', 'Close Menu'),
  paymentActivity: text('pay-dialog-payment-activity-text', 'Payment activity'),
  goToPaymentActivity: spokenText('go-to-payment-activity-text', 'Go to payment activity'),
  paymentSource: text('pay-dialog-payment-source-text', 'Add a payment source'),
  dueDate: text('secure-home-due-date-header', 'Payment due date'),
  reviewPromoPlans: text('promotional-plan-review-promo-plans-cta', 'Review promotional plans'),
});

/** What is spoken instead of two of its entries. */
export const spokenPaymentMenuTexts = pageTexts('billpayPaymentInfoPage', {
  paymentSource: spokenCta('billpay-payment-info-cta', 'Continue to add a payment source'),
  dueDate: spokenText('payment-info-due-date-header', 'Select to view and edit your payment due day'),
});

export const recentTransactionsTexts = pageTexts('secureHomePage', {
  title: text('secure-home-recent-transactions-header', 'Recent transactions'),
  transactionsAndStatements: cta(
    'secure-home-review-transaction-cta-1',
    'Transactions & Statements',
    'Continue to review transactions and statements',
  ),
});

export const rewardsTileTexts = pageTexts('secureHomePage', {
  picture: image('secure-home-current-reward-image', 'assets/images/ui_images/background_current_reward.png'),
  title: text('secure-home-current-reward-header', 'REWARDS'),
  reviewRewards: cta('secure-home-review-rewards-cta', 'Review my rewards'),
});

/** What is said about them when there are none to use. */
export const rewardsNoteTexts = pageTexts('rewardsLandingPage', {
  none: text('no-rewards-desc', 'You don’t have any rewards right now. Start shopping to earn some!'),
  redeemed: text('old-user-redeemed-all-rewards-desc-text', 'You’ve redeemed all your rewards. Go get some more!'),
  negative: text('negative-rewards-desc', 'Sorry. Since you have a negative balance, you can’t redeem any points.'),
});

export const cardUpgradeTexts = pageTexts('secureHomePage', {
  title: text('mid-upgrade-bottomsheet-title', "We're working on your card upgrade"),
  message: html(
    'mid-upgrade-bottomsheet-message',
    'You can still pay your bill, review transactions and statements and more in both Account Center and our Tessel Financial mobile app.<br><br>You can also keep shopping and earning rewards with your current card.',
  ),
  gotIt: cta('mid-upgrade-bottomsheet-primary-button-text', 'Got it'),
});
