import type { AmountInCents } from '@/core/records/conversions';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { typedAmount } from '@/core/util/input/inputFormatters';
import { openStatementDate, type Transaction } from '../data/transactions';
import { descriptionOf } from '../texts/transactionListTexts';

/** Both days are included. The last one is missing while only one day is chosen. */
export interface DayRange {
  first: CalendarDate;
  last?: CalendarDate;
}

/** What the cardholder wants to see. All that the page shows of it is computed from this and from the bank's answer. */
export interface TransactionFilters {
  search: string;
  /** A billing cycle, by the date of its statement, or the days that were chosen instead. */
  period: CalendarDate | 'yearToDate' | DayRange;
  /** As typed. Both are needed, and either may be the higher one. */
  amountFrom: string;
  amountTo: string;
}

export const isBillingCycle = (period: TransactionFilters['period']): period is CalendarDate =>
  typeof period === 'string' && period !== 'yearToDate';

export const noFilters: TransactionFilters = { search: '', period: openStatementDate, amountFrom: '', amountTo: '' };

/** The days that were chosen instead of a billing cycle. */
export function chosenDays({ period }: TransactionFilters): Required<DayRange> | undefined {
  if (isBillingCycle(period)) return undefined;
  if (period !== 'yearToDate') return { first: period.first, last: period.last ?? period.first };
  const today = EasternTime.today();
  return { first: `${Number(today.slice(0, 4))}-01-01`, last: today };
}

/** The lower amount and the higher one, also when somebody types the minus that lists put before refunds. */
export function chosenAmounts({ amountFrom, amountTo }: TransactionFilters): AmountInCents[] | undefined {
  const amounts = [amountFrom, amountTo].flatMap(typed => typedAmount(typed) ?? []).map(Math.abs);
  return amounts.length === 2 ? amounts.sort((a, b) => a - b) : undefined;
}

export function filterTransactions(transactions: readonly Transaction[], filters: TransactionFilters) {
  const tests = [periodTest(filters), amountTest(filters), searchTest(filters)];
  return transactions.filter(transaction => tests.every(test => test(transaction)));
}

type Test = (transaction: Transaction) => boolean;

function periodTest(filters: TransactionFilters): Test {
  const days = chosenDays(filters);
  if (days) return ({ tranDate }) => tranDate !== null && days.first <= tranDate && tranDate <= days.last;
  return ({ isPending, statementDate }) => (isPending ? openStatementDate : statementDate) === filters.period;
}

/** $75.10 stands for a refund of as much, too. */
function amountTest(filters: TransactionFilters): Test {
  const [lowest, highest] = chosenAmounts(filters) ?? [0, Number.POSITIVE_INFINITY];
  return ({ amount }) => lowest <= Math.abs(amount) && Math.abs(amount) <= highest;
}

/** iPhones write "Joe’s" with another apostrophe than the bank. */
export const searchable = (text: string) => text.toLowerCase().replace(/[‘’]/g, "'");

function searchTest({ search }: TransactionFilters): Test {
  const words = searchable(search.trim());
  const category = Object.entries(categories).find(([name]) => words.includes(name))?.[1];
  return transaction =>
    textsOf(transaction).some(text => searchable(text).includes(words)) ||
    (category !== undefined && transaction.tranCategory.toUpperCase().includes(category));
}

/** What people call the bank's codes. */
const categories = { purchase: 'PRCH', payment: 'PYMT' };

/** In which of its texts a transaction can be found. */
const textsOf = (transaction: Transaction) => [
  descriptionOf(transaction),
  ...transaction.itemList.map(({ description }) => description),
  transaction.location.addressLine1,
];
