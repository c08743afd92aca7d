import { cta, html, pageTexts, spokenText, text } from '@/content/pageTexts';

/** The page that asks how much to pay each month. */
export const preferencesTexts = pageTexts('secureHomePage', {
  setAnAmount: text('secure-home-auto-pay-set-an-amount', 'Set an amount'),
  minimumPayment: text('secure-home-auto-pay-min-payment', 'Minimum payment'),
  minimumPaymentSpoken: spokenText(
    'secure-home-auto-pay-min-payment',
    'Select minimum payment. This is the minimum you can pay to avoid late fees.',
  ),
  minimumPaymentDesc: text('secure-home-auto-pay-min-desc', 'This is the minimum you can pay to avoid late fees.'),
  minimumPaymentNote: html(
    'secure-home-auto-pay-min-html-text',
    '<p>Your minimum payment&nbsp;<b>could change every month.</b></p>\n',
  ),
  // Spelled so on the content server, too, as the two others are.
  minimumPaymentAlert: spokenText(
    'auto-MinPay-Text-Accesibility',
    'Alert Your minimum payment could change every month.',
  ),
  statementBalance: text('secure-home-auto-pay-my-balance', 'Statement balance'),
  statementBalanceDesc: text(
    'secure-home-auto-pay-my-balance-desc',
    'Statement balance offers a snapshot of all the expenses and payments made to your account during your last billing cycle.',
  ),
  statementBalanceSpoken: spokenText(
    'secure-home-auto-pay-my-balance-desc',
    'Select statement balance. Statement balance offers a snapshot of all the expenses and payments made to your account during your last billing cycle.',
  ),
  statementBalanceNote: html(
    'secure-home-auto-pay-my-balance-html-text',
    '<p>If you have promotional plans or balance transfers in place now or may have them in the future, do not choose statement balance as your automatic payments option.</p>\n',
  ),
  statementBalanceAlert: spokenText(
    'my-Balance-Accesibility',
    'Alert If you have promotional plans or balance transfers in place now or may have them in the future, do not choose statement balance as your automatic payments option.',
  ),
  otherAmount: text('secure-home-auto-pay-other', 'Other amount'),
  otherAmountDesc: text(
    'secure-home-auto-pay-other-desc',
    'If the amount you choose is less than the minimum payment, your payment will increase to meet it.',
  ),
  otherAmountSpoken: spokenText(
    'secure-home-auto-pay-other-desc',
    'Select other amount. If the amount you choose is less than the minimum payment, your payment will increase to meet it.',
  ),
  otherAmountNote: html(
    'secure-home-auto-pay-other-html-text',
    '<p>If the amount you choose is less than the minimum payment,&nbsp;<b>your payment will increase to meet it.</b></p>\n',
  ),
  otherAmountAlert: spokenText(
    'otherAmount-Text-Accesibility',
    'Alert If Other amount is ever less than minimum payment or greater than current balance, we will adjust your automatic payment up or down as needed',
  ),
  continue: cta('secure-home-auto-pay-continue-cta', 'Continue', 'Continue to set your automatic payment'),
  learnMore: cta('secure-home-auto-pay-learn-more-cta', 'Learn more', 'Learn more about your payment options'),
});

export const amountErrorTexts = pageTexts('billpayLandingPage', {
  tooHigh: text('max-other-amount-error', 'You must enter a numerical dollar amount between $1.00 and $999,999.99'),
  tooLow: text('must-enter-amount-error', 'You must enter at least $1.00.'),
});

/** Explains what can be chosen. */
export const learnMoreTexts = pageTexts('eulaPage', {
  explanation: html(
    'secure-home-auto-pay-learn-more-nag-html-text',
    '<p><b>Minimum payment</b></p><p>Pay this amount by your due date to avoid late fees.</p><p>&nbsp;</p><p><b>Statement balance</b></p><p>Statement balance offers a snapshot of all the expenses and payments made to your account during your last billing cycle, including promotional plan balances.</p><p>&nbsp;</p><p><b>Note: If you have promotional plans or balance transfers in place now or may have them in the future, do not choose statement balance as your automatic payments option.</b></p><p>&nbsp;</p><p>For example, if you have a promotional plan of $3,000 and choose statement balance, the full $3,000 will be withdrawn from your bank account with your next automatic payment.</p>',
  ),
});

export const learnMoreCloseTexts = pageTexts('setupAutomaticPaymentsMainPage', {
  close: spokenText('setup-autopay-learn-more-dialog-close-action-accessibility', 'Close'),
});
