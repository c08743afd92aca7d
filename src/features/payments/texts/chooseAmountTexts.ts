import { cta, html, image, pageTexts, spokenCta, spokenText, text } from '@/content/pageTexts';

/** The page that asks how much to pay. */
export const chooseAmountTexts = pageTexts('billpayLandingPage', {
  billpayChooseAmountText: text('billpay-choose-amount-text', 'Choose Amount'),
  paymentDefinitionsText: text('payment-definitions-text', 'Payment Definitions'),
  paymentDefinitionsInfoIcon: image(
    'payment-definitions-info-icon',
    'assets/images/ui_images/icon-question-mark.png',
    'Open tooltip',
  ),
  paymentDefinitionsDialogHeader: text('payment-definitions-dialog-header', 'Payment Definitions'),
  paymentDefinitionsDialogDesc: html(
    'payment-definitions-dialog-desc',
    '<p><strong>Minimum Payment</strong><br />Pay this amount by your due date to avoid late fees and keep your account in good standing.</p><p>&nbsp;</p><p><strong>Statement Balance</strong><br />This is what you owed when your last statement was made. Pay it in full by your due date, and your purchases cost no interest unless your account has other terms.</p><p>&nbsp;</p><p><strong>Current Balance</strong><br />This is all that you owe today, with the purchases, payments and fees since your last statement.</p><p>&nbsp;</p><p><strong>Save on Interest</strong><br />Pay this amount to stop interest on new purchases from your payment date until your next statement. It depends on the day on which you pay.</p>',
  ),
  paymentAmountOptionGroupAccessibility: spokenText(
    'payment-amount-option-group-accessibility',
    'Choose Amount Option RadioGroup List of {{value}} Radio buttons',
  ),
  paymentOptionSelectPaymentListAccessibility: text(
    'payment-option-select-payment-list-accessibility',
    '{{selectedItem}} out of {{listLength}}',
  ),
  billpayMinimumPaymentOptionText: text(
    'billpay-minimum-payment-option-text',
    'Minimum Payment',
    'Make your minimum payment',
  ),
  minimumPaymentMoreMessage: text(
    'minimum-payment-more-message',
    'Minimum payment exceeds current balance and is not selectable.',
    "You can't select minimum payment because it exceeds current balance.",
  ),
  billpayStatementBalanceOptionText: text(
    'billpay-statement-balance-option-text',
    'Statement Balance',
    'Pay your statement balance',
  ),
  statementBalanceMoreMessage: text(
    'statement-balance-more-message',
    'Statement balance exceeds current balance and is not selectable.',
    "You can't select statement balance because it exceeds current balance. ",
  ),
  billpayCurrentBalanceOptionText: text(
    'billpay-current-balance-option-text',
    'Current Balance',
    'Pay your current balance',
  ),
  billPaySaveOnInterestText: text('bill-pay-save-on-interest-text', 'Save on Interest', 'Pay save on interest'),
  billPaySaveOnInterestCalculateText: text(
    'bill-pay-save-on-interest-calculate-text',
    'Calculate',
    'Calculate save on interest payment',
  ),
  billpayOtherAmountOptionText: text('billpay-other-amount-option-text', 'Other Amount', 'Pay another amount'),
  makePaymentInfoMessageHtmlText: html(
    'make-payment-info-message-html-text',
    "<p>Please submit payments for today's date by {{dueTime}}.</p>",
  ),
  paymentAmountOptionPayCta: cta('payment-amount-option-pay-cta', 'Continue'),
  haveAutomaticPaymentHeaderHtmlText: text('have-automatic-payment-header-html-text', 'Have automatic payments?'),
  haveAutomaticPaymentBodyHtmlText: text(
    'have-automatic-payment-body-html-text',
    'We may subtract from your automatic payment amount when you make a one-time payment, depending on the timing.',
  ),
  paymentInfoCta: cta(
    'payment-info-cta',
    'Payment info',
    'Continue to learn more about payment options, review past payments, and manage your payment sources',
  ),
  promotionalPlanDetails: text('promotional_plan_details', 'Promotional plan details'),
  exceedAmountError: text('exceed-amount-error', 'Amount cannot exceed current balance.'),
  mustEnterAmountError: text('must-enter-amount-error', 'You must enter at least $1.00.'),
  errorOptionNotSelected: text('error-option-not-selected', 'Oops. You have to choose an amount first.'),
  billpayChooseAmountPastDueText: text('billpay-choose-amount-past-due-text', 'Oops. Your bill is past due.'),
  billpayChooseAmountPastDueDescText: text(
    'billpay-choose-amount-past-due-desc-text',
    "Since it's past due, fees may apply. Please pay as soon as possible.",
  ),
  specialPaymentAlreadyScheduledTitle: text('special-payment-already-scheduled-title', 'Payment already scheduled'),
  specialPaymentAlreadyScheduledDesc: html(
    'special-payment-already-scheduled-desc',
    '<p>Go to your <a href="/PaymentActivity" title="lorem ipsum">payment activity</a> to review or make any changes to your scheduled payments.</p>',
  ),
});

export const payTexts = pageTexts('secureHomePage', {
  autoPaySetUpReminderText: spokenCta(
    'auto-pay-set-up-reminder-text',
    '<p> Just a reminder, you have autopay set up. We may reduce your autopay by this payment amount. </p>',
  ),
  secureHomePayCta: spokenCta('secure-home-pay-cta', 'Continue to make a payment'),
});
