import { cta, html, pageTexts, spokenText, text } from '@/content/pageTexts';

/** Why the bank takes no payment. They also stand in for an emptied text: without a reason people would only try again. */
export const refusalTexts = {
  alreadyExists:
    'A scheduled or pending payment already exists for your selected date and checking account. You may make a payment for the same date using a different checking account, or modify the other payment by visiting Scheduled Payments.',
  dayIsOver:
    'Your payment can’t be applied today because it’s after  {{dueTime}}. You may schedule this payment for tomorrow or select another payment date.',
};

/** The page that asks from which account and on which day to pay. */
export const sourceAndDateTexts = pageTexts('billpaySourceAndDateScreen', {
  sourceDatePayfromText: text('source-date-payfrom-text', 'Pay From'),
  selectPaymentSourceText: spokenText('select-payment-source-text', 'Select a payment method from the dropdown'),
  maskedFourDots: text('masked-four-dots', '••••'),
  addNewPaymentSourceText: text('add-new-payment-source-text', 'Add New Payment Source'),
  addPaymentSourceText: spokenText('add-payment-source-text', 'Select to add a new payment source'),
  addNewPaymentSourceMaxAccountReachedText: text(
    'add-new-payment-source-max-account-reached-text',
    "You can only have three accounts, max. To add a new account, delete one that doesn't have a pending scheduled payment.",
  ),
  sourceDatePayonText: text('source-date-payon-text', 'Pay On'),
  selectDateText: spokenText('select-date-text', 'Change Payment Date'),
  sourceDateDueText: text('source-date-due-text', 'Due '),
  sourceDateStatementBalanceText: text('source-date-statement-balance-text', 'Statement Balance: $'),
  sourceDateSaveOnInterestLabel: text('source-date-save-on-interest-label', 'Save on Interest '),
  sourceDatePayOffBalanceLabel: text('source-date-pay-off-balance-label', 'Pay Off Balance'),
  billpayIamauthorizingText: text(
    'billpay-iamauthorizing-text',
    'By selecting "I Authorize" and "Submit Payment," I am authorizing {{bankName}} to make a one-time debit from my account and agree to the ',
  ),
  billpayTermsAndConditionCta: cta(
    'billpay-terms-and-condition-cta',
    ' Payment Authorization Terms.',
    'Learn more about Payment Authorization Terms',
  ),
  billpayIAuthorizeText: text('billpay-i-authorize-text', 'I Authorize'),
  // Spelled so by the server.
  billpayCheckBoxErrorText: text(
    'biilpay-check-box-error-text',
    'Oops. You have to check the box saying you authorize the payment first.',
  ),
  billpaySubmitPaymentCta: cta('billpay-submit-payment-cta', 'Submit payment', 'Continue to make a payment'),
  billpayValidationErrorText: text('billpay-validation-error-text', refusalTexts.alreadyExists),
  billpayValidationDateErrorText: text('billpay-validation-date-error-text', refusalTexts.dayIsOver),
  billpayOutcomeUnknownText: text(
    'billpay-outcome-unknown-text',
    'We don’t know yet whether your payment was scheduled. Please check your payment activity before you pay again.',
  ),
  billpayTskDialogHeaderText: text('billpay-tsk-dialog-header-text', 'Payment Authorization Terms'),
  billpayPayTyskHtmlDesc: html(
    'billpay-pay-tysk-html-desc',
    '<p>Today, {{currentDate}}, you are about to authorize a single ACH or electronic debit to {{bankName}} from your bank account ending in ••••{{endingIn}} on {{paymentDate}} for ${{amount}} for your {{cardName}} account. Your payment should be applied on the date that you have chosen. The full funds may not be available at once, and the transfer may take two additional business days. It results in one debit from your bank account and one payment to your {{cardName}} account.</p>',
  ),
  tskBillpayPrimaryCloseCta: cta('tsk-billpay-primary-close-cta', 'Close'),
});

/** What has to be known about the time of day, on several pages. */
export const paymentTimingTexts = pageTexts('billpaySourceAndDateScreen', {
  // "Dimisible" on the content server, too.
  billPayNonDimisibleAlertTitle: text('bill-pay-non-dimisible-alert-title', 'Important info on your payment timing'),
  paymentPastDueAlert: text(
    'payment-past-due-alert',
    'If you submit your payment after {{dueTime}}, it will be processed the next business day. Late fees may apply\u202Fif your payment is due today.',
  ),
});
