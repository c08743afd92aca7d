import { cta, html, image, pageTexts, spokenImage, spokenText, text } from '@/content/pageTexts';

export const redeemTexts = pageTexts('redeemYourRewardDollersPage', {
  background: image(
    'redeem-your-reward-doller--background-image',
    'assets/images/ui_images/bg_transactions_statements.png',
  ),
  headline: html('reward-redeem-headline', '<p>Redeem Your<br />Cash Back</p>', 'Your rewards balance is {{amount}}.'),
  pointsHeadline: html('reward-redeem-points-headline', '<p>Redeem Your<br/>Points</p>'),
  continue: text('redeem-your-reward-dollers-cta', 'Continue', 'Continue to redeem rewards'),
  alertTitle: text('network-error-alert-dialog-title', 'Alert'),
  balanceChanged: text(
    'reward-redeem-balance-changed-text',
    'Your rewards balance has changed. Please check the amount.',
  ),
  unknown: text(
    'reward-redeem-outcome-unknown-text',
    'We don’t know yet whether your rewards were redeemed. Please check your rewards activity before you redeem again.',
  ),
  inDoubt: text(
    'reward-redeem-in-doubt-text',
    'We don’t know yet whether one of your earlier redemptions was made. It shows here as soon as the bank has it.',
  ),
});

/** How much. */
export const redeemAmountTexts = pageTexts('redeemYourRewardDollersPage', {
  edit: spokenImage('redeem-amount-edit-icon', 'Edit amount'),
  minimum: text('reward-minimum-text', 'Minimum'),
  maximum: text('reward-maximum-text', 'Maximum'),
  missing: text('reward-error-type-field-leftblank-cashback', 'Oops. Please enter an amount to redeem your cash back.'),
  tooLow: text(
    'reward-below-min-error',
    'Oops. The minimum redemption amount is {{minimumAmount}}. Please enter a valid amount.',
  ),
  tooHigh: text(
    'reward-above-max-error',
    'Oops. The maximum redemption amount is {{maxAmount}}. Please enter a valid amount.',
  ),
  aboveStatementBalance: text(
    'reward-statement-balance-more-error',
    'Oops. Redemption amount is more than your statement balance. Please request a lower amount or select a different redemption type.',
  ),
});

/** The three ways, and what a screen reader says of each. */
export const redeemWayTexts = pageTexts('redeemYourRewardDollersPage', {
  group: spokenText(
    'redeem-rewards-radio-group-list',
    'Redeem your rewards RadioGroup List of {{value}} Radio buttons.',
  ),
  missing: text(
    'reward-error-type-not-selected',
    'Oops. You have to select how you want to redeem your rewards first.',
  ),
  minimum: text('min-reward', ' (min. ${{minimumAmount}})'),
  spokenCatalog: spokenText(
    'reward-can-redeem-catalog-option-desc-text',
    'Select Rewards Catalog to redeem your rewards in the catalog.',
  ),
  statementCredit: text('reward-statement-credit-title', 'Statement Credit'),
  statementCreditDetails: html(
    'reward-statement-credit-new-content',
    "<p>Redeem your cash back for a statement credit.</p>\n<p>&nbsp;</p><em>Current Statement Balance: {{statementBalance}}</em></p>\n<p>&nbsp;<p>Note: Statement credits don't count toward your minimum due.&nbsp;</p>",
  ),
  spokenStatementCredit: spokenText(
    'reward-statement-credit-content',
    "Statement Credit to redeem your cash back for a statement credit.Current Statement Balance: {{statementBalance}}. Note: Statement credits don't count toward your minimum due.",
  ),
  statementCreditTooLow: spokenText(
    'statement-credit-low-balance',
    'Statement credit isn’t an option because your rewards balance is too low.',
  ),
  directDeposit: text('reward-direct-deposit-title', 'Direct Deposit'),
  directDepositDetails: text(
    'reward-direct-deposit-qualified-content',
    'Redeem your cash back directly to any of your qualified payment accounts.',
  ),
  directDepositNotQualified: text(
    'reward-direct-deposit-non-qualified-content',
    'Redeem your cash back directly in to an account you’ve used to make a payment.',
  ),
  spokenDirectDeposit: spokenText(
    'direct-deposit-qualifier-radio-btn-cta',
    'Direct deposit Redeem your cash back directly to any of your qualified payment accounts.',
  ),
  spokenDirectDepositNotQualified: spokenText(
    'direct-deposit-non-qualifier-radio-btn-cta',
    'Direct deposit isn’t an option because you don’t have a qualified payment account on file.',
  ),
  directDepositTooLow: spokenText(
    'direct-deposit-low-balance',
    'Direct deposit isn’t an option because your rewards balance is too low.',
  ),
});

export const catalogWayTexts = pageTexts('rewardsLandingPage', {
  title: text('reward-can-redeem-catalog-option-title-text', 'Rewards Catalog'),
  details: text(
    'reward-can-redeem-catalog-option-desc-text',
    'Choose how to spend your reward {{type}} in the catalog.',
  ),
});

/** What the cardholder agrees to before a statement credit. */
export const statementCreditTermsTexts = pageTexts('redeemYourRewardDollersPage', {
  heading: html('reward-statement-disclosure-header', '<p>Please Review and Confirm</p>\n'),
  request: text(
    'reward-statement-disclosure-content',
    'I understand that I am requesting cash back in the form of a statement credit and agree to the ',
  ),
  terms: text('reward-statement-disclosure-link', 'Reward Terms and Conditions'),
  agree: text(
    'reward-statement-checkbox-text',
    'I understand and agree',
    'Select to agree to the Rewards Terms and Conditions',
  ),
  missing: text(
    'statement-terms-and-conditions-checkbox-error',
    'Oops. You have to agree to the Reward Terms and Conditions first.',
  ),
});

/** What the cardholder agrees to before a deposit. */
export const directDepositTermsTexts = pageTexts('rewardDirectDepositPage', {
  heading: text('review-and-confirm-text', 'Please Review and Confirm'),
  request: text(
    'understand-and-agree-text',
    'I understand that I am requesting cash back in the form of a direct deposit and agree to the ',
  ),
  terms: cta('direct-deposit-terms-and-condition-cta', 'Terms and Conditions.'),
  agree: text(
    'reward-direct-deposit-check-box-text',
    'I understand and agree',
    'Select to agree to the Rewards Terms and Conditions',
  ),
  missing: text(
    'terms-and-conditions-check-box-error-text',
    'Oops. You have to agree to the Reward Terms and Conditions first.',
  ),
});

export const directDepositTexts = pageTexts('rewardDirectDepositPage', {
  title: text('rewards-page-cashback-title', 'Direct Deposit'),
  description: text('rewards-page-cashback-desc', 'You’ll get cash back in the form of a direct deposit.'),
  payTo: text('pay-to-text', 'Pay To'),
  addAccount: cta('add-an-account-cta', 'Add An Account'),
  restricted: text(
    'direct-deposit-empty-account-list',
    'No account listed here? Direct deposit is only available for established accounts you’ve used to make payments. You can still redeem for a statement credit.',
  ),
  redeem: cta('redeem-cta', 'Redeem', 'Continue to redeem your rewards'),
});

export const addRewardAccountTexts = pageTexts('rewardsAddPaymentSourcePage', {
  title: text('redeem-add-payment-title', 'Add an account'),
  description: text(
    'redeem-add-payment-desc',
    'Enter your routing and account numbers. You can find them on your bank statement or at the bottom of your check.',
  ),
});

export const redeemSuccessTexts = pageTexts('rewardsSuccessDialog', {
  title: text('success-dialog-congratulations-title', 'Congratulations?'),
  directDeposit: html(
    'success-dialog-cashback-text',
    '<p>Your direct deposit of ${{paymentAmount}} is processing.This may take a few days.<br><b>Your rewards balance will be adjusted once the direct deposit is complete.<b></p>',
  ),
  statementCredit: html(
    'success-dialog-statment-text',
    '<div>You got a statement credit. <br>Doesn&rsquo;t that feel good? This will be applied to your current balance within 6 business days.</div>',
  ),
  fireworks: image('rewards-page-fireworks', 'assets/images/ui_images/success_firework.gif'),
  confetti: image('rewards-page-success-justconfetti-gif', 'assets/images/ui_images/just_confetti.gif'),
});
