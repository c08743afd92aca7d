import { cta, html, pageTexts, text } from '@/content/pageTexts';

/** Another amount for a payment that is scheduled already. */
export const editAmountTexts = pageTexts('schedulePaymentUpdateDialog', {
  schedulePaymentEditAmountText: text('schedule-payment-edit-amount-text', 'Edit Amount'),
  schedulePaymentMinimumPaymentOptionText: text('schedule-payment-minimum-payment-option-text', 'Minimum Payment'),
  schedulePaymentMinimumPaymentMoreMessageText: text(
    'schedule-payment-minimum-payment-more-message-text',
    'Minimum payment exceeds current balance and is not selectable.',
  ),
  // The blank is there on the content server, too.
  schedulePaymentStatementBalanceOptionText: text(
    'schedule-payment-statement-balance-option-text ',
    'Statement Balance',
  ),
  schedulePaymentStatementBalanceMoreMessageText: text(
    'schedule-payment-statement-balance-more-message-text',
    'Statement balance exceeds current balance and is not selectable.',
  ),
  schedulePaymentCurrentBalanceOptionText: text('schedule-payment-current-balance-option-text', 'Current Balance'),
  schedulePaymentOtherAmountOptionText: text('schedule-payment-other-amount-option-text', 'Other Amount'),
  exceedAmountError: text('schedule-payment-exceed-amount-error-text', 'Amount cannot exceed current balance.'),
  mustEnterAmountError: text('schedule-payment-must-enter-amount-error-text', 'You must enter at least $1.00.'),
  schedulePaymentUpdateCta: cta('schedule-payment-update-cta', 'Update'),
  schedulePaymentInfoMessageHtmlText: html(
    'schedule-payment-info-message-html-text',
    "<p>Please submit payments for today's date by {{dueTime}}.</p>",
  ),
});
