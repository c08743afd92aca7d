import { cta, html, pageTexts, spokenText, text } from '@/content/pageTexts';

/** The page on which people choose when their payments are due. */
export const paymentDueDateTexts = pageTexts('paymentDueDatePage', {
  paymentDueDateHeader: text('payment-due-date-header', 'Payment due date'),
  paymentDueDateHtmlDesc: html(
    'payment-due-date-html-desc',
    '<p>Select your new payment due day from the available options. Please note, you can only change your payment due day one time over the course of a 12 month period.</p>',
  ),
  paymentDueDateDropDownHeader: text('payment-due-date-drop-down-header', 'Payment due date'),
  sameDueDateSelectedError: text(
    'same-due-date-selected-error',
    'You cannot select the current due date. Please select a new date and try again.',
  ),
  paymentDueDateTncHtmlText: text(
    'payment-due-date-tnc-html-text',
    '<div>I understand and agree to the <a href="">Change Payment Due Date Terms</a></div>',
  ),
  dueDateTncNotSelectedError: text(
    'due-date-tnc-not-selected-error',
    'Oops. You have to check the box saying you agree to the Payment Due Date Terms first.',
  ),
  // "Sumbit" on the content server, too.
  paymentDueDateSumbitCta: cta('payment-due-date-sumbit-cta', 'Submit', 'Submit'),
  paymentDueDateCancelCta: cta('payment-due-date-cancel-cta', 'Cancel', 'Cancel'),
  dueDateChangeSuccessDialogHeader: text('due-date-change-success-dialog-header', 'You have a new payment due date'),
  dueDateChangeSuccessDialogDesc: text(
    'due-date-change-success-dialog-desc',
    'It will be due the {{dueDate}} of the month. You have until {{cancelDueTime}} today to cancel.',
  ),
  dueDateChangeUnknownText: text(
    'due-date-change-unknown-text',
    'We don’t know yet whether your payment due date was changed. Please check your payment info again later.',
  ),
  paymentDueDateBottomSheetCloseAccessibility: spokenText('payment-due-date-bottom-sheet-close-accessibility', 'Close'),
  paymentDueDateTermsHtmlText: html(
    'payment-due-date-terms-html-text',
    '<p>I understand that I am requesting a change of my payment due day. Finance charges will continue to accrue as described in my Credit Card Agreement. The change applies to future payments only and does not modify one-time payments that I have already scheduled.</p><p>&nbsp;</p><p><strong>More information</strong></p><p>It can take up to two statements until your changed payment due day shows in your online account.</p><p>&nbsp;</p><p>One-time payments that you have already scheduled keep their dates. You can edit them on the Payments page with the edit icon.</p><p>&nbsp;</p><p>Changing your payment due day will also change the day for all future automatic payments.</p>',
  ),
  paymentDueDateTncDialogCloseCta: cta('payment-due-date-tnc-dialog-close-cta', 'Close'),
});

export const dueDateTermsTexts = pageTexts('billpayPaymentInfoPage', {
  // "Deader" on the content server, too.
  paymentDueDateTncDialogDeader: text('payment-due-date-tnc-dialog-deader', 'Change Payment Due Date Terms'),
});

/** What payment info says of the day. */
export const dueDayTexts = pageTexts('billpayPaymentInfoPage', {
  paymentInfoDueDateHeader: text('payment-info-due-date-header', 'Payment due date ({{dueDate}} of the month)'),
  paymentInfoDueDateTitle: spokenText('payment-info-due-date-title', 'Payment due date ({{dueDate}} of the month)'),
  dueDateChangeConfirmedInfo: text(
    'due-date-change-confirmed-info',
    'You can change your payment due day once every 12 months.',
  ),
  dueDateChangeInfo: text(
    'due-date-change-info',
    'Your payment due date change to the \n{{dueDate}} of the month is pending.',
  ),
});
