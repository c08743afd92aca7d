import { controllerOf } from '@/core/scopes/useController';
import { inEveryTimeZone } from '@/core/util/dates/inEveryTimeZone';
import { Transaction, TransactionsRepository } from '../data/transactions';
import { TransactionsController } from './TransactionsController';
import type { TransactionFilters } from './transactionFilters';

const entry = (description: string, tranDate: string, amount: number, others = {}) =>
  Transaction.decode({ description, tranDate, amount, statementDate: '9999-01-01', tranCategory: 'PRCH', ...others });

const items = [{ description: 'Table lamp' }, { description: 'Cushion' }];
const transactions = [
  entry('Pending', '2027-03-04', 9, { isPending: true, statementDate: '' }),
  entry('Home store', '2027-03-03', 100, { itemList: items }),
  entry('Thank you', '2027-03-02', -50, { tranCategory: 'PYMT' }),
  entry('Diner', '2027-03-01T00:00:00Z', 20, { location: { addressLine1: "Harbor's End 1" } }),
  entry('Undated', '', 20.01),
  entry('New Year', '2027-01-01', 5, { statementDate: '2027-01-20' }),
  entry('Old Year', '2026-12-31', 5, { statementDate: '2027-01-20' }),
];

const namesWith = (filters: Partial<TransactionFilters>) => {
  const list = new TransactionsController();
  list.change(filters);
  return list.found.map(({ description }) => description);
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-03-05T04:30:00Z') });
  controllerOf(TransactionsRepository).show({ transactions, billingCycles: [] });
});
afterEach(() => jest.useRealTimers());

inEveryTimeZone(() => {
  it.each<[string, Partial<TransactionFilters>, string[]]>([
    ['the open billing cycle', {}, ['Pending', 'Home store', 'Thank you', 'Diner', 'Undated']],
    ['another one', { period: '2027-01-20' }, ['New Year', 'Old Year']],
    ['this year', { period: 'yearToDate' }, ['Pending', 'Home store', 'Thank you', 'Diner', 'New Year']],
    ['some days', { period: { first: '2027-03-01', last: '2027-03-03' } }, ['Home store', 'Thank you', 'Diner']],
    ['one day', { period: { first: '2027-03-01' } }, ['Diner']],
    [
      'amounts in any order, spent or received',
      { amountFrom: '$100.00', amountTo: '$20.00' },
      ['Home store', 'Thank you', 'Diner', 'Undated'],
    ],
    ['amounts as lists write them', { amountFrom: '-$50.00', amountTo: '-$20.00' }, ['Thank you', 'Diner', 'Undated']],
    ['an item', { search: 'LAMP ' }, ['Home store']],
    ['a merchant', { search: 'harbor’s' }, ['Diner']],
    ['payments', { search: 'payments' }, ['Thank you']],
    ['a text, not a payment', { search: 'pay' }, []],
    ['a word in other days', { search: 'year', period: 'yearToDate' }, ['New Year']],
  ])('shows %s', (_what, filters, names) => {
    expect(namesWith(filters)).toEqual(names);
  });
});

it('offers the time since the last statement, and each billing cycle by its days', () => {
  const totals = { totalNoOfPending: 0, totalNoOfPosted: 0, totalPendingAmount: 0, totalPostedAmount: 0 };
  controllerOf(TransactionsRepository).show({
    transactions,
    billingCycles: [
      { startDate: '2027-01-21', statementDate: '9999-01-01', ...totals },
      { startDate: '2026-12-21', statementDate: '2027-01-20', ...totals },
      { startDate: null, statementDate: '2026-12-20', ...totals },
    ],
  });

  expect(new TransactionsController().periods.map(({ label }) => label)).toEqual([
    'Since last statement',
    'Dec. 21 - Jan. 20, 2027',
    'Dec. 20, 2026',
  ]);
});

it('ignores an amount without the other one, and says so', () => {
  const list = new TransactionsController();
  list.change({ amountFrom: '$20.00', amountTo: '$100.00' });
  expect(list.appliedFilters.map(({ label }) => label)).toEqual(['$20.00-$100.00']);

  list.change({ amountTo: '' });
  expect(list.appliedFilters).toEqual([]);
  expect(list.found).toHaveLength(5);
});

it('keeps a chosen billing cycle alone', () => {
  const list = new TransactionsController();
  list.change({ search: 'lamp' });
  list.showPeriod('2027-01-20');

  expect(list.found).toHaveLength(2);
});

it('suggests from the third letter on, and each text once', () => {
  const list = new TransactionsController();
  const suggestions = (search: string) => {
    list.change({ search });
    return list.suggestions.map(({ text }) => text);
  };

  expect(suggestions('ta')).toEqual([]);
  expect(suggestions('tab')).toEqual(['Table lamp']);
  expect(suggestions('sta')).toEqual(['Statement Credit']);
  expect(suggestions('harbor’s')).toEqual(['Diner']);
});
