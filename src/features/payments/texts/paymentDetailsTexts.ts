import { html, pageTexts, text } from '@/content/pageTexts';
import { formatCurrency } from '@/core/util/formatting/money';
import { isReturned, type PastPayment } from '../data/pastPayments';
import type { ScheduledPayment } from '../data/scheduledPayments';
import { paymentActivityTexts } from './paymentActivityTexts';

/** What is told of one payment, on its page and in the list. */
export const paymentDetailsTexts = pageTexts('billpayPaymentActivityDetailsPage', {
  pastPaymentEmptyStateText: text(
    'past-payment-empty-state-text',
    'No payments made to your account in the past 12 months.',
  ),
  oneTimePayment: text('one-time-payment', 'One-time payment'),
  scheduledPaymentAutopayHeader: text('scheduled-payment-autopay-header', 'Autopay'),
  paymentReturned: text('payment-returned', 'Payment Returned'),
  paymentSource: text('payment-source', 'Payment source'),
  paymentDate: text('payment-date', 'Payment date'),
  paymentDayOfTheMonth: text('payment-day-of-the-month', '{{date}}th of the month'),
  paymentType: text('payment-type', 'Payment type'),
  paymentAmount: text('payment-amount', 'Amount'),
  paymentTypeMinimumPayment: text('payment-type-minimum-payment', 'Minimum Payment'),
  paymentTypeStatementBalance: text('payment-type-statement-balance', 'Statement Balance'),
  paymentAutopayScheduledForMinimumAmount: text(
    'payment-autopay-scheduled-for-minimum-amount',
    'An ongoing automatic payment is scheduled for your minimum amount due. To update or cancel, select Manage autopay.',
  ),
  paymentAutopayScheduledForStatementBalance: text(
    'payment-autopay-scheduled-for-statement-balance',
    'An ongoing automatic payment is scheduled for your statement balance. To update or cancel, select Manage autopay.',
  ),
  paymentAutopayScheduledForChosenAmount: text(
    'payment-autopay-scheduled-for-chosen-amount',
    'An ongoing automatic payment is scheduled for your chosen amount. To update or cancel, select Manage autopay.',
  ),
  saveOnInterestInfo: text(
    'save-on-interest-info',
    'You can’t edit a scheduled Save on Interest payment. To make changes, delete this payment and submit a new one.',
  ),
  requestDifferentDueDateInfo: html(
    'request-different-due-date-info',
    '<p>If you’d like to request a different monthly due date, please select <strong>More</strong> to bring up the menu then select <strong>Payment Info</strong>.</p>',
  ),
  // The editors have one text for both pages; only what is built in differs.
  requestDifferentDueDateInfoOfPastPayment: html(
    'request-different-due-date-info',
    'If you would like to request a different monthly payment due date, please visit the Payment Due Date section of My Profile for more information.',
  ),
  paymentReturnedInfo: text(
    'payment-returned-info',
    'Your recent payment was returned. Please resubmit your payment to avoid late payment fees.',
  ),
  editPaymentCta: text('edit-payment-cta', 'Edit payment'),
  deletePaymentCta: text('delete-payment-cta', 'Delete payment'),
  deleteSaveOnInterestPaymentCta: text(
    'delete-save-on-interest-payment-cta',
    'Delete payment',
    'Delete Save-on-Interest payment',
  ),
  scheduledPaymentManageAutopayCta: text('scheduled-payment-manage-autopay-cta', 'Manage autopay', 'Manage autopay'),
});

export const nameOfPastPayment = (payment: PastPayment): string =>
  isReturned(payment) ? paymentDetailsTexts.paymentReturned : paymentActivityTexts.pastTabOnlinePaymentText;

/** Autopay may know only by what its amount is measured. */
export function amountText({ amount, paymentType }: ScheduledPayment): string {
  if (paymentType === 'minimumPayment') return paymentDetailsTexts.paymentTypeMinimumPayment;
  if (paymentType === 'statementBalance') return paymentDetailsTexts.paymentTypeStatementBalance;
  return amount === null ? '' : formatCurrency(amount);
}
