import { makeAutoObservable, observableRef } from 'mobx';
import type { DropdownItem } from '@/components/selectors/SelectorProps';
import { controllerOf } from '@/core/scopes/useController';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { formatDate } from '@/core/util/dates/formatDate';
import { announce } from '@/platform/announce';
import { type BillingCycle, openStatementDate, TransactionsRepository } from '../data/transactions';
import { transactionFilterTexts as texts } from '../texts/transactionFilterTexts';
import { appliedFilters } from './appliedFilters';
import { suggestSearches } from './suggestSearches';
import { trackTransactionsAction } from './trackTransactionsAction';
import { filterTransactions, noFilters, type TransactionFilters } from './transactionFilters';

const pageStep = 10;

/** Those of the account's transactions that the filters let through. */
export class TransactionsController {
  /** How many of them are in the list. */
  private limit = pageStep;

  constructor(public filters = noFilters) {
    makeAutoObservable(this, { filters: observableRef }, { autoBind: true });
  }

  get found() {
    return filterTransactions(this.known, this.filters);
  }

  get hasMore(): boolean {
    return this.found.length > this.limit;
  }

  get shown() {
    return this.found.slice(0, this.limit);
  }

  /** The billing cycles, the newest first. */
  get periods(): readonly DropdownItem<CalendarDate>[] {
    return (controllerOf(TransactionsRepository).value?.billingCycles ?? []).map(periodItem);
  }

  get appliedFilters() {
    return appliedFilters(this.filters, this.periods);
  }

  get suggestions() {
    return suggestSearches(this.known, this.filters.search);
  }

  loadMore() {
    this.limit += pageStep;
    announce(`${this.shown.length} ${texts.results}`);
  }

  change(part: Partial<TransactionFilters>) {
    this.filters = { ...this.filters, ...part };
    this.limit = pageStep;
  }

  clearFilters() {
    this.change(noFilters);
  }

  /** From the list above the transactions, which shows the period alone. */
  showPeriod(period: CalendarDate) {
    if (period === this.filters.period) return;
    trackTransactionsAction('Modify Statement Period Dropdown CTA');
    this.change({ ...noFilters, period });
  }

  takeSuggestion(search: string) {
    trackTransactionsAction('Transaction Sort Uses');
    this.change({ search });
  }

  private get known() {
    return controllerOf(TransactionsRepository).value?.transactions ?? [];
  }
}

function periodItem({ startDate, statementDate }: BillingCycle): DropdownItem<CalendarDate> {
  if (statementDate === openStatementDate) return { value: statementDate, label: texts.sinceLastStatement };
  const range = (start: string, end: string) => [start, end].filter(Boolean).join(' - ');
  return {
    value: statementDate,
    label: range(formatDate(startDate, 'MMM. d'), formatDate(statementDate, 'MMM. d, y')),
    spokenLabel: range(formatDate(startDate, 'MMMM d'), formatDate(statementDate, 'MMMM d, y')),
  };
}
