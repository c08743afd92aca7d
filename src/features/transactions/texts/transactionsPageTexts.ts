import { cta, html, pageTexts, text } from '@/content/pageTexts';

export const transactionsPageTexts = pageTexts('transactionAndStatementMainPage', {
  title: text('transaction-page-header-text', 'Transactions & statements'),
  transactions: text('transaction-page-toggle-text', 'Transactions', 'Review transactions'),
  statements: text('statement-page-toggle-text', 'Statements', 'Review statements'),
  summaryTitle: text('transactions-summary-card-title', 'Summary of recent transactions'),
  pendingAmount: text('transactions-summary-card-pending-amount-text', 'Pending amount'),
  pendingTransaction: text('transactions-summary-card-pending-transaction-text', 'pending transaction'),
  pendingTransactions: text('transactions-summary-card-pending-transactions-text', 'pending transactions'),
  postedAmount: text('transactions-summary-card-posted-amount-text', 'Posted amount'),
  postedTransaction: text('transactions-summary-card-posted-transaction-text', 'posted transaction'),
  postedTransactions: text('transactions-summary-card-posted-transactions-text', 'posted transactions'),
  summaryNote: html(
    'transactions-summary-card-available-balance-info-text',
    '<p><b>Pending amount</b> doesn’t include payments. <b>Posted amount</b> should reflect any transactions and payments that have been applied your account.</p>',
  ),
  currentlyReviewing: text('transaction-page-currently-reviewing-subhead', 'Currently reviewing'),
  customDateRange: text('transaction-page-custom-date-dropdown-item-label', 'Custom date range'),
  filterTransactions: text('transaction-filter-icon-accessibility-text', 'Filter transactions'),
  filtersApplied: text('transaction-filter-icon-applied-accessibility-text', 'filters applied'),
  searchHint: text('transaction-search-hint-text', 'Search', 'Search for a transaction'),
  loadMore: cta('transaction-statements-load-more', 'Load more'),
  noTransactions: text('empty-transactions-text', "Looks like you don't have any transactions right now. "),
});
