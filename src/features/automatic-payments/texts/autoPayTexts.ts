import { cta, html, pageTexts, spokenText, text } from '@/content/pageTexts';

/** What several pages of automatic payment say. */
export const autoPayTexts = pageTexts('secureHomePage', {
  minimumPayment: text('secure-home-auto-pay-min-payment', 'Minimum payment'),
  statementBalance: text('secure-home-auto-pay-my-balance', 'Statement balance'),
  setUp: text('secure-home-set-up-automatic-payments', 'Set up automatic payments'),
  manage: text('manage-auto-pay-title', 'Manage autopay'),
  paymentDate: text('auto-pay-source-payment-date-text', 'Payment date'),
  paymentDateHelp: spokenText('auto-pay-help-icon-content', 'Select to learn more about the payment date'),
  nextDueDate: text('next-due-date-string', 'next due date'),
  yesCancel: cta('auto-pay-cancel-alert-action-title', 'Yes, Cancel'),
  outcomeUnknown: text(
    'auto-pay-outcome-unknown-text',
    'We don’t know yet whether your autopay was changed. Please check it before you try again.',
  ),
});

export const autoPayDetailTexts = pageTexts('autoPayConfirmationPage', {
  amount: text('autopay-confirmation-amount-text', 'Amount'),
  paymentSource: text('autopay-confirmation-payment-source-text', 'Payment source'),
});

export const autoPayDayTexts = pageTexts('setupAutomaticPaymentsMainPage', {
  ofTheMonth: text('auto-pay-source-of-the-month-text', 'of the month'),
});

/** Explains on which day of the month is paid. */
export const dueDayTipTexts = pageTexts('secureHomePage', {
  title: text('auto-pay-source-due-date-text', 'Payment due day'),
  message: html(
    'auto-pay-source-tooltip-body-text',
    '<p>Automatic payments will begin in 1 to 2 billing cycles, on your payment due date, the {{formattedDueDate}} of each month. Your exact automatic payment start date will appear on your billing statement.</p><p>&nbsp;</p><p>You can change your payment due date once every 12 months.</p>',
  ),
  fixedDayMessage: html(
    'auto-pay-due-date-can-not-change-tooltip-body-text',
    '<p>Automatic payments will begin in 1 to 2 billing cycles, on your payment due date, the {{formattedDueDate}} of each month. Your exact automatic payment start date will appear on your billing statement.</p><p>&nbsp;</p><p>You have already changed your payment due date within the last 12 months.</p>',
  ),
  close: text('setup-automatic-payments-need-help-dialog', 'Close additional payment due date info'),
});
