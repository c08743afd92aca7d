import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { keptAnswerOrNothing } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { bankDay, hasItsDays, requiredBankDay } from '@/core/records/bankDay';
import { cents, flag, integer, listOf, nested, type RecordOf, record, text } from '@/core/records/record';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';

/** A purchase, a payment or a credit. */
export const Transaction = record('Transaction', {
  /** Not on the account yet. The bank says so by the list in which it sends it. */
  isPending: flag(),
  /** Below zero for what came in. */
  amount: cents(),
  description: text(),
  tranDate: bankDay(),
  effPostedDate: bankDay(),
  /** That of the statement on which it stands, or `openStatementDate`. */
  statementDate: bankDay(),
  /** "PRCH", "PYMT" and others; "Processing" for a payment on which the bank still works. */
  tranCategory: text(),
  itemList: listOf(record('TransactionItem', { description: text() })),
  location: nested(record('TransactionLocation', { addressLine1: text() })),
});
export type Transaction = RecordOf<typeof Transaction>;

export const isProcessing = ({ tranCategory }: Transaction) => tranCategory === 'Processing';

/** The days from one statement to the next, and what they have brought. */
const BillingCycle = record('BillingCycle', {
  /** Missing where no statement came before. */
  startDate: bankDay(),
  statementDate: requiredBankDay(),
  totalNoOfPending: integer(),
  totalNoOfPosted: integer(),
  totalPendingAmount: cents(),
  totalPostedAmount: cents(),
});
export type BillingCycle = RecordOf<typeof BillingCycle>;

/** Stands for the statement that is still to come: it is compared, and never shown. */
export const openStatementDate: CalendarDate = '9999-01-01';

const TransactionsAnswer = record('TransactionsAnswer', {
  pending: listOf(Transaction),
  processingPayments: listOf(Transaction),
  posted: listOf(Transaction),
  summary: nested(record('TransactionsSummary', { billingCycleSummaries: listOf(BillingCycle) })),
});

interface AccountTransactions {
  /** As lists show them. */
  transactions: readonly Transaction[];
  /** The newest first, which is the open one. */
  billingCycles: readonly BillingCycle[];
}

async function getTransactions() {
  const answer = await PerformanceMonitor.timeAction('Transactions and Statements', () =>
    api.get('/account/transactions', keptAnswerOrNothing(TransactionsAnswer), {
      headers: ApiUrlBuilder.buildAuthHeaderMap,
      timeoutMs: 60_000,
    }),
  );
  return answer.map(({ pending, processingPayments, posted, summary }): AccountTransactions => {
    const billingCycles = withOpenCycle(summary.billingCycleSummaries.filter(hasItsDays), pending, posted);
    const notPosted = [...pending, ...processingPayments].map(entry => ({ ...entry, isPending: true }));
    return {
      transactions: sortForDisplay([...notPosted, ...posted].map(withPaymentsBelowZero)),
      billingCycles: billingCycles.sort((a, b) => newerFirst(a.statementDate, b.statementDate)),
    };
  });
}

/** The bank does not always list the open one, which everybody sees at first. */
function withOpenCycle(
  cycles: readonly BillingCycle[],
  pending: readonly Transaction[],
  posted: readonly Transaction[],
): BillingCycle[] {
  if (cycles.some(isOpen)) return [...cycles];
  const recent = posted.filter(isOpen);
  const open = {
    ...BillingCycle.empty,
    statementDate: openStatementDate,
    totalNoOfPending: pending.length,
    totalNoOfPosted: recent.length,
    totalPendingAmount: sumOf(pending),
    totalPostedAmount: sumOf(recent),
  };
  return [open, ...cycles];
}

const isOpen = ({ statementDate }: BillingCycle | Transaction) => statementDate === openStatementDate;

const sumOf = (entries: readonly Transaction[]) => entries.reduce((sum, { amount }) => sum + amount, 0);

/** While the bank works on a payment, it sends that as if it was a purchase. */
const withPaymentsBelowZero = (entry: Transaction): Transaction =>
  isProcessing(entry) ? { ...entry, amount: -Math.abs(entry.amount) } : entry;

/** Pending ones first, then the newest; those without a day, and payments on which the bank works, after the others. */
export const sortForDisplay = (transactions: readonly Transaction[]) =>
  [...transactions].sort(
    (a, b) =>
      Number(b.isPending) - Number(a.isPending) ||
      newerFirst(a.tranDate, b.tranDate) ||
      Number(isProcessing(a)) - Number(isProcessing(b)),
  );

function newerFirst(a: CalendarDate | null, b: CalendarDate | null): number {
  if (a === b) return 0;
  return (a ?? '') > (b ?? '') ? -1 : 1;
}

/** What has happened on the account, for home and the list of transactions. */
export class TransactionsRepository extends Fetched<AccountTransactions> {
  static readonly lifetime = 'session';

  constructor() {
    super(getTransactions);
  }
}
