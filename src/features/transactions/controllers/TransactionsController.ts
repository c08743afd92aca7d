import { makeAutoObservable, observableRef } from 'mobx';
import { controllerOf } from '@/core/scopes/useController';
import { groupTransactions, type TransactionListItem } from '../components/TransactionListRow';
import { TransactionsRepository } from '../data/transactions';
import { filterTransactions, noFilters, type TransactionFilters } from './transactionFilters';

const pageStep = 10;

/** What the page shows of the account's transactions. */
export class TransactionsController {
  filters = noFilters;
  /** How many of the found ones are in the list; "Load more" brings the next. */
  private limit = pageStep;

  constructor() {
    makeAutoObservable(this, { filters: observableRef }, { autoBind: true });
  }

  get found() {
    return filterTransactions(this.known, this.filters);
  }

  get hasMore() {
    return this.found.length > this.limit;
  }

  /** Empty only as long as nothing is known of any transaction. */
  get rows(): readonly TransactionListItem[] {
    return this.known.length > 0 ? groupTransactions(this.found.slice(0, this.limit), !this.hasMore) : [];
  }

  loadMore() {
    this.limit += pageStep;
  }

  change(part: Partial<TransactionFilters>) {
    this.filters = { ...this.filters, ...part };
    this.limit = pageStep;
  }

  private get known() {
    return controllerOf(TransactionsRepository).value?.transactions ?? [];
  }
}
