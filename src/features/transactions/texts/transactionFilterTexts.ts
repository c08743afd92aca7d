import { cta, image, pageTexts, spokenText, text } from '@/content/pageTexts';

export const transactionFilterTexts = pageTexts('transactionFilterPage', {
  title: text('transaction-filter-title', 'Filter search'),
  periodOfTime: text('transaction-filter-period-of-time', 'Period of time', ''),
  customDate: text('transaction-filter-custom-date', 'Custom date', 'Select to filter by date'),
  amount: text('transaction-filter-amount', 'Amount', 'Select to filter by amount'),
  showMore: cta('transaction-filter-show-more', 'Show more'),
  yearToDate: text('transaction-filter-ytd', 'Year-to-date'),
  yearToDateSelected: text(
    'transaction-filter-ytd-selected',
    'Year-to-date (YTD) is selected',
    "You've selected year-to-date",
  ),
  noResults: text(
    'transaction-filter-no-results',
    'We couldn’t find any results. Please check your filters and try again.',
  ),
  clearFilters: cta('transaction-filter-clear', 'Clear filters', 'Clear filters, Remove filters from your search'),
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
  removeFilter: spokenText('transaction-filter-remove', 'Remove filter'),
  clearAllFilters: text('transaction-clear-filter-result-text', 'Clear all filters'),
});
