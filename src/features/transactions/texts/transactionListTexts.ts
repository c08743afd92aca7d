import { pageTexts, spokenText, text } from '@/content/pageTexts';
import { isProcessing, type Transaction } from '../data/transactions';

/** Of all lists of transactions, on home and on their own page. */
export const transactionListTexts = pageTexts('secureHomePage', {
  pendingHeader: text('secure-home-transaction-pending-header', 'PENDING'),
  pendingHelp: spokenText(
    'pending-transaction-tooltip-accessibility-text',
    'More information about pending transactions',
  ),
  pendingToolTipTitle: text('secure-home-transaction-pending-tooltip-title', 'Pending transactions'),
  pendingToolTipBody: text(
    'secure-home-transaction-pending-tooltip-body',
    'These transactions aren’t part of your current balance yet.',
  ),
  postedHeader: text('secure-home-transaction-posted-header', 'POSTED'),
  postedHelp: spokenText('posted-transaction-tooltip-accessibility-text', 'More information about posted transactions'),
  postedToolTipTitle: text('secure-home-transaction-posted-tooltip-title', 'Posted transactions'),
  postedToolTipBody: text(
    'secure-home-transaction-posted-tooltip-body',
    'This includes transactions applied to your account.',
  ),
  closeToolTip: spokenText('transaction-close-tooltip-accessibility-text', 'Close tooltip'),
  selectForDetails: spokenText('transaction-list-caret-icon-accessibility-text', 'Select for transaction details'),
  noPosted: text('no-posted-transaction-description', 'There are no posted transactions to display right now.'),
  processingPayment: text('processing-payments-description-text', 'Payment - processing'),
});

export const descriptionOf = (transaction: Transaction) =>
  isProcessing(transaction) ? transactionListTexts.processingPayment : transaction.description;
