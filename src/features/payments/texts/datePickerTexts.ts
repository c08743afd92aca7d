import { image, pageTexts, spokenText, text } from '@/content/pageTexts';

/** The calendar in which the day of a payment is chosen. */
export const datePickerTexts = pageTexts('datePickerScreen', {
  datePickerSelectPaymentDateText: text('date-picker-select-payment-date-text', 'Select Payment Date'),
  datePickerContinueCta: text('date-picker-continue-cta', 'Continue'),
  datePickerDueText: text('date-picker-due-text', 'Your payment is due '),
  billpayCalendarMessageText: text(
    'billpay-calendar-message-text',
    '.  If you choose a date after that, late fees will apply. ',
  ),
  selectDateAccessibilityText: spokenText('select-date-accessibility-text', 'Select {{date}} for your payment.'),
  lateDateAccessibilityText: spokenText(
    'late-date-accessibility-text',
    'Select {{date}} for your payment. This date is after your due date, so late fees may apply.',
  ),
  datePickerBillDueDateIcon: image('date-picker-bill-due-date-icon', 'assets/images/icons/icon_due_date.png'),
  billpayDialogErrorText: text('billpay-dialog-error-text', 'Oops. Your timing is off.'),
  billpayButtonText: text('billpay-button-text', 'Choose another date'),
  datePickerErrorTitle: text('date-picker-error-title', 'Sorry, that won’t work'),
  datePickerErrorDescription: text(
    'date-picker-error-description',
    'A scheduled payment already exists for your selected date and account. You can use a different account, or change the other payment in payment activity.',
  ),
});

export const datePickerCloseTexts = pageTexts('billpayLandingPage', {
  datePickerCloseAccessibility: spokenText('date-picker-close-accessibility', 'Close date picker dialog'),
});

export const cutOffTexts = pageTexts('billpayPaymentInfoPage', {
  bpDialogBodyInfo: text('bp-dialog-body-info', "You can't make a same-day payment after 5 p.m. ET."),
});
