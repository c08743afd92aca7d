import { html, options, pageTexts, text } from '@/content/pageTexts';

export const transactionDetailTexts = pageTexts('transactionDetailPage', {
  transactionDateText: text('transaction-date-text', 'Transaction date'),
  transactionDetailsPaymentDateLabel: text('transaction-details-payment-date-label', 'Payment date'),
  transactionDetailsPostedText: text('transaction-details-posted-text', 'Posted'),
  transactionDetailsPendingText: text('transaction-details-pending-text', 'Pending'),
  transactionTypeLabel: text('transaction-type-label', 'Transaction type'),
  transactionDetailsSubheadText: text('transaction-details-subhead-text', 'Details'),
  transactionMerchantDetailsSubheadText: text('transaction-merchant-details-subhead-text', 'Merchant details'),
  transactionDisclosureText: html(
    'transaction-disclosure-text',
    '<p>Online transaction information may not include all purchase details. Your transaction total for this purchase may include additional forms of payment.</p>',
  ),
  transactionCategory: options('transaction-category', [
    { label: 'PYMT', value: 'Payment' },
    { label: 'PRCH', value: 'Purchase' },
    { label: 'pendingTransactions', value: 'Pending' },
  ]),
});

/** What the bank's code for a kind of transaction is called; empty for one that the list does not name. There the code is the label. */
export const transactionCategoryLabel = (code: string): string =>
  transactionDetailTexts.transactionCategory.find(({ label }) => label === code)?.value ?? '';
