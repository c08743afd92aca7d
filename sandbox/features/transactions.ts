import { billingCyclesOf, type Entry, entriesOf, openStatement, sumOf } from '../accountBook';
import type { Cardholder } from '../cardholders';
import { addDays, easternDay } from '../easternDay';
import type { SandboxCopy } from '../SandboxCopy';

/** What cardholders have bought and paid. */
export function addTransactions(bank: SandboxCopy) {
  bank.api.get('/account/transactions', (c, cardholder) => c.json(transactionsOf(cardholder)));
}

function transactionsOf(cardholder: Cardholder) {
  const entries = entriesOf(cardholder);
  if (entries.length === 0) return {};
  const today = easternDay(0);
  const notPosted = entries.filter(({ postingDay }) => postingDay > today);
  const pending = notPosted.filter(({ category }) => category !== 'PYMT');
  const cycles = billingCyclesOf(cardholder);
  return {
    // The bank tells the moment: late in the evening in New York, when UTC has the next day.
    pending: pending.map(entry => ({ ...transactionOf(entry), tranDate: `${addDays(entry.day, 1)}T02:30:00Z` })),
    // They come as if they were purchases.
    processingPayments: notPosted
      .filter(entry => !pending.includes(entry))
      .map(entry => ({ ...transactionOf(entry), amount: -entry.amountInCents / 100, tranCategory: 'Processing' })),
    posted: cycles.flatMap(({ statementDate, entries: posted }) =>
      posted.map(entry => ({
        ...transactionOf(entry),
        effPostedDate: `${entry.postingDay}T00:00:00Z`,
        statementDate,
      })),
    ),
    summary: {
      billingCycleSummaries: cycles.map(({ startDate, statementDate, entries: posted }) => ({
        startDate,
        statementDate,
        ...totals('Pending', statementDate === openStatement ? pending : []),
        ...totals('Posted', posted),
      })),
    },
  };
}

const totals = (kind: 'Pending' | 'Posted', entries: Entry[]) => ({
  [`totalNoOf${kind}`]: entries.length,
  [`total${kind}Amount`]: sumOf(entries) / 100,
});

const transactionOf = ({ day, amountInCents, category, description, place, items = [] }: Entry) => ({
  // The bank sends days as midnight in UTC.
  tranDate: `${day}T00:00:00Z`,
  statementDate: openStatement,
  amount: amountInCents / 100,
  description,
  tranCategory: category,
  itemList: items.map((item, sequenceNo) => ({ description: item, quantity: 1, sequenceNo })),
  location: { addressLine1: place },
});
