import { image, pageTexts, spokenText, text } from '@/content/pageTexts';

export const transactionFilterTexts = pageTexts('transactionFilterPage', {
  sinceLastStatement: text('transaction-period-of-time-since-last-statement-button-text', 'Since last statement'),
  yearToDateBackground: image('ytd-background-image', 'assets/images/ui_images/ytd_gradient_image.png'),
  from: text('floating-label-from-text', 'From'),
  to: text('floating-label-to-text', 'To'),
  minTransactionAmount: spokenText('min-transaction-amount', 'Enter minimum transaction amount'),
  maxTransactionAmount: spokenText('max-transaction-amount', 'Enter maximum transaction amount'),
  show: text('transaction-show-cta', 'Show'),
  result: text('transaction-result-cta', 'result'),
  results: text('transaction-results-cta', 'results'),
  filteredBy: text('transaction-filtered-by-text', 'Filtered by'),
  search: text('transaction-filter-search-text', 'Search:'),
  clearAllFilters: text('transaction-clear-filter-result-text', 'Clear all filters'),
});
