import { html, pageTexts, text } from '@/content/pageTexts';

/** The list of payments, and what can be done from there. */
export const paymentActivityTexts = pageTexts('billpayPaymentActivityPage', {
  billpayPaymentActivityTitleText: text('billpay-payment-activity-title-text', 'Payment activity'),
  billpayScheduledText: text('billpay-scheduled-text', 'Scheduled', 'Review scheduled payments'),
  billpayPastTabText: text('billpay-past-tab-text', 'Past', 'Review past payments'),
  noPaymentsScheduled: text('no-payments-scheduled', 'You have no payments scheduled.'),
  inDoubt: text(
    'payment-activity-outcome-unknown',
    'We don’t know yet whether one of your earlier changes was made. It shows here as soon as the bank has it.',
  ),
  pastTabOnlinePaymentText: text('past-tab-online-payment-text', 'Online payment'),
  paymentDeleteHeaderText: text('payment-delete-header-text', 'Delete payment'),
  paymentDeleteHeaderDispText: text('payment-delete-header-disp-text', 'Are you sure you want to delete?'),
  paymentDeleteSuccessText: text('payment-delete-success-text', 'Success!'),
  paymentDeleteSuccessDispText: html(
    'payment-delete-success-disp-text',
    '<p>One-time payment successfully deleted<br><br>Go to the <a href="/DashboardPage.html">homepage</a> if you’d like to set up another one-payment.</p>',
  ),
  paymentDeleteUnknownText: text(
    'payment-delete-unknown-text',
    'We don’t know yet whether your payment was deleted. Please check your payment activity again later.',
  ),
});
