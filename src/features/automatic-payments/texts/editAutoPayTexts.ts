import { cta, html, pageTexts, spokenImage, spokenText, text } from '@/content/pageTexts';

/** The sheet in which amount and bank account are changed. */
export const editAutoPayTexts = pageTexts('automaticPaymentSetPaymentPreferences', {
  title: text('auto-pay-set-payment-preference-title', 'Set payment preferences'),
  close: spokenImage('icon-close', 'Cancel and return to confirmation page'),
  minimumPayment: text('auto-pay-set-payment-preference-min-payment', 'Minimum payment'),
  minimumPaymentSpoken: spokenText(
    'auto-pay-set-payment-preference-min-payment',
    'Minimum payment,This is the minimum you can pay to avoid late fees.',
  ),
  minimumPaymentDesc: text(
    'auto-pay-set-payment-preference-min-desc',
    'This is the minimum you can pay to avoid late fees.',
  ),
  minimumPaymentNote: html(
    'auto-pay-set-payment-preference-min-html-text',
    '<p>Your minimum payment <strong>could change every month.</strong></p>',
  ),
  // The spoken text and the note speak of the current balance, which is what the bank is sent.
  statementBalance: text('auto-pay-set-payment-preference-my-balance', 'Statement balance'),
  statementBalanceSpoken: spokenText(
    'auto-pay-set-payment-preference-my-balance',
    'Select current balance. This includes your full account balance, including any promotional plans and balance transfer amounts.',
  ),
  statementBalanceDesc: text(
    'auto-pay-set-payment-preference-my-balance-desc',
    'This will pay your statement balance adjusted for any promotional plans.',
  ),
  statementBalanceNote: html(
    'auto-pay-set-payment-preference-my-balance-html-text',
    '<p>Your current balance payment <strong>could change every month.</strong> You may need to pay more than this amount to avoid fees.</p>',
  ),
  otherAmount: text('auto-pay-set-payment-preference-other', 'Other amount'),
  otherAmountSpoken: spokenText(
    'auto-pay-set-payment-preference-other',
    'Select other amount. If the amount you choose is less than the minimum payment, your payment will increase to meet it.',
  ),
  otherAmountDesc: text(
    'auto-pay-set-payment-preference-other-desc',
    'If the amount you choose is less than the minimum payment, your payment will increase to meet it.',
  ),
  otherAmountNote: html(
    'auto-pay-set-payment-preference-other-html-text',
    '<p>If the amount you choose is less than the minimum payment, <strong>your payment will increase to meet it.</strong></p>',
  ),
  typedAmount: spokenText('other-amount-field-accessibility-text', 'Enter an amount for your monthly payment'),
  tooLow: text('auto-pay-set-payment-preference-must-enter-amount-error', 'You must enter at least $1.00.'),
  tooHigh: text('auto-pay-set-payment-preference-exceed-amount-error', 'Amount cannot exceed current balance.'),
  update: cta('autopay-confirmation-update-cta', 'Update autopay', 'Continue to update your automatic payment'),
});

export const editTitleTexts = pageTexts('manageAutomaticPayments', {
  title: text('edit-payment-preferences-text', 'Edit payment preferences'),
});

/** What was chosen there, before it is agreed to. */
export const reviewTexts = pageTexts('secureHomePage', {
  learnMore: text('setup-automatic-payments-learn-more', 'Learn more about payments'),
  title: text('setup-automatic-payments-lets-get-enrolled', 'Let’s review your selections'),
  amount: text('setup-automatic-payments-amount-text', 'Amount'),
  statementBalance: text('auto-pay-source-my-balance-text', 'Statement balance'),
  paymentSource: text('setup-automatic-payments-payment-source-text', 'Payment source'),
  returnToPreferences: text('setup-automatic-payments-set-my-preferences', 'Return to payment preferences'),
});

export const spokenReviewTexts = pageTexts('automaticPaymentSetPaymentPreferences', {
  returnToPreferences: spokenText('auto-pay-set-payment-preference-title', 'Continue to set payment preferences'),
});
