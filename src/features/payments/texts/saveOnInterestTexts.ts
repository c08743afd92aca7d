import { cta, html, image, pageTexts, spokenText, text } from '@/content/pageTexts';

/** The page on which the bank calculates a payment for a day. */
export const saveOnInterestTexts = pageTexts('billpayLandingPage', {
  saveOnInterestInfoIcon: image(
    'save-on-interest-info-icon',
    'assets/images/ui_images/icon-question-mark.png',
    'Open tooltip',
  ),
  billPaySaveOnInterestText: text('bill-pay-save-on-interest-text', 'Save on Interest'),
  saveOnInterestDialogHeader: text('save-on-interest-dialog-header', 'Save on Interest'),
  saveOnInterestDialogDesc: html(
    'save-on-interest-dialog-desc',
    '<p><strong>What is it?</strong></p><p>A <strong>Save on Interest Payment</strong> helps you reduce interest on new purchases and pay down your balance faster. It stops interest on your regular purchases from your payment date until your next statement.</p><p>&nbsp;</p><p>Its amount depends on the date that you choose. It does not affect promotional plans, balance transfers or new cash advances.</p>',
  ),
  paymentOptionSelectPaymentText: text('payment-option-select-payment-text', 'Select Payment Date'),
  paymentOptionSelectPaymentGroupAccessibility: spokenText(
    'payment-option-select-payment-group-accessibility',
    'Select Payment Date RadioGroup List of {{value}} Radio buttons.',
  ),
  paymentOptionSelectPaymentListAccessibility: text(
    'payment-option-select-payment-list-accessibility',
    '{{selectedItem}} out of {{listLength}}',
  ),
  paymentOptionTodayText: text('payment-option-today-text', 'Today'),
  paymentOptionTomorrowText: text('payment-option-tomorrow-text', 'Tomorrow'),
  paymentOptionDueDateText: text('payment-option-due-date-text', 'Due Date'),
  paymentOptionSelectAnotherDateText: text('payment-option-select-another-date-text', 'Select Another Date'),
  saveOnInterestDatePickerAccessibility: spokenText(
    'save-on-interest-date-picker-accessibility',
    'Date picker opens a dialog',
  ),
  errorOptionNotSelectedSaveOnInterest: text(
    'error-option-not-selected-save-on-interest',
    'Oops. You have to choose a date first',
  ),
  paymentOptionCalculateNow: cta('payment-option-calculate-now', 'Calculate Now', 'Calculate Now'),
  paymentOptionCancel: cta('payment-option-cancel', 'Cancel', 'Cancel save on interest calculation'),
});

export const calculationFailureTexts = pageTexts('billpayPaymentActivityPage', {
  calculateGracePaymentApiFailureTitle: text(
    'calculate-grace-payment-api-failure-title',
    'We can’t calculate your payment at this time',
  ),
  calculateGracePaymentApiFailureDesc: text(
    'calculate-grace-payment-api-failure-desc',
    'Our team is working to resolve this technical issue as soon as possible. Please try again later or choose another amount to continue.',
  ),
});
