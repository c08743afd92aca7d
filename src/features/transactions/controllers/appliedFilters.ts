import type { DropdownItem } from '@/components/selectors/SelectorProps';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { transactionFilterTexts as texts } from '../texts/transactionFilterTexts';
import { chosenAmounts, chosenDays, noFilters, type TransactionFilters } from './transactionFilters';

/** One of the filters in force, as its tag shows it. */
export interface AppliedFilter {
  label: string;
  spokenLabel?: string;
  testID: string;
  /** What takes it away. */
  removal: Partial<TransactionFilters>;
}

/** The billing cycle since the last statement is none of them: it is what everybody sees at first. */
export function appliedFilters(
  filters: TransactionFilters,
  periods: readonly DropdownItem<CalendarDate>[],
): readonly AppliedFilter[] {
  const applied: AppliedFilter[] = [];
  const { search, period, amountFrom, amountTo } = noFilters;
  const days = chosenDays(filters);
  if (days) {
    const { first, last } = days;
    applied.push({
      label: `${formatDateMmDdYyyy(first)} - ${formatDateMmDdYyyy(last)}`,
      spokenLabel: `${formatLongDate(first)} to ${formatLongDate(last)}`,
      testID: 'transactionFilterResultItemOnTapGesture',
      removal: { period },
    });
  }
  const amounts = chosenAmounts(filters)?.map(amount => formatCurrency(amount));
  if (amounts) {
    applied.push({
      label: amounts.join('-'),
      spokenLabel: amounts.join(' to '),
      testID: 'isAmountFilterSelectedChip',
      removal: { amountFrom, amountTo },
    });
  }
  const cycle = periods.find(({ value }) => value === filters.period && value !== period);
  if (cycle) applied.push({ ...cycle, testID: 'isPeriodOfTimeFilterSelectedChip', removal: { period } });
  const words = filters.search.trim();
  if (words) {
    applied.push({ label: `${texts.search} ${words}`, testID: 'isFilterBySearchChip', removal: { search } });
  }
  return applied;
}
