import { pageTexts, text } from '@/content/pageTexts';

export const transactionFilterTexts = pageTexts('transactionFilterPage', {
  sinceLastStatement: text('transaction-period-of-time-since-last-statement-button-text', 'Since last statement'),
  filteredBy: text('transaction-filtered-by-text', 'Filtered by'),
  search: text('transaction-filter-search-text', 'Search:'),
  clearAllFilters: text('transaction-clear-filter-result-text', 'Clear all filters'),
});
