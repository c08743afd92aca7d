import type { Cardholder } from '../cardholders';
import { addDays, easternDay } from '../easternDay';
import type { SandboxCopy } from '../SandboxCopy';
import { statementDays } from '../statementDays';

/** What cardholders have bought and paid. */
export function addTransactions(bank: SandboxCopy) {
  bank.api.get('/account/transactions', (c, cardholder) => c.json(transactionsOf(cardholder)));
}

/** How many entries have been posted since the last statement. Who is not here has never bought anything. */
const recentCounts: Record<string, number> = { jane_roe: 34, ana_diaz: 6, sam_code: 5000, eva_moss: 5 };

/** What the bank calls the statement that is still to come. */
const openStatement = '9999-01-01';

function transactionsOf({ userName }: Cardholder) {
  if (!(userName in recentCounts)) return { summary: null };
  const hasPending = userName === 'jane_roe';
  const pending = hasPending ? pendingPurchases() : [];
  const statements = statementDays(25);
  const posted = postedEntries(recentCounts[userName], statements.slice(0, -1));
  const billingCycles = [openStatement, ...statements.slice(0, -1)];
  return {
    pending,
    processingPayments: hasPending
      ? [{ ...payment(0, easternDay(-1), openStatement), amount: 50, tranCategory: 'Processing' }]
      : [],
    posted,
    summary: {
      billingCycleSummaries: billingCycles.map((statementDate, index) => ({
        startDate: addDays(statements[index], 1),
        statementDate,
        ...totals('Pending', pending, statementDate),
        ...totals('Posted', posted, statementDate),
      })),
    },
  };
}

const totals = (kind: 'Pending' | 'Posted', entries: Entry[], statementDate: string) => {
  const ofCycle = entries.filter(entry => entry.statementDate === statementDate);
  const cents = ofCycle.reduce((total, { amount }) => total + Math.round(amount * 100), 0);
  return { [`totalNoOf${kind}`]: ofCycle.length, [`total${kind}Amount`]: cents / 100 };
};

type Entry = ReturnType<typeof purchase>;

function pendingPurchases(): Entry[] {
  return [
    // Late in the evening in New York, when UTC has the next day.
    { ...purchase(7, '', openStatement), tranDate: `${easternDay(0)}T02:30:00Z` },
    purchase(4, easternDay(-1), openStatement),
    purchase(9, easternDay(-2), openStatement),
  ];
}

function postedEntries(recentCount: number, statements: string[]): Entry[] {
  const newYear = `${easternDay(0).slice(0, 4)}-01-01`;
  const statementOfNewYear = statements.findLast(day => day >= newYear) ?? openStatement;
  // The purchase on New Year's Day is one of the recent ones at first, and takes the place of the last.
  const others = recentCount - (statementOfNewYear === openStatement ? 1 : 0);
  return [
    ...Array.from({ length: others }, (_, index) => {
      const make = index % 17 === 8 ? payment : purchase;
      return make(index, easternDay(-1 - Math.floor((index * 11) / recentCount)), openStatement);
    }),
    purchase(recentCount - 1, newYear, statementOfNewYear),
    ...statements.flatMap((day, index) => [
      purchase(index % 12, addDays(day, -3), day),
      purchase((index + 3) % 12, addDays(day, -11), day),
      payment(index, addDays(day, -16), day),
      purchase((index + 7) % 12, addDays(day, -22), day),
    ]),
  ];
}

const shops = [
  ['NORTHSIDE GROCERY 0231', 'Northside Grocery'],
  ['BLUE HERON COFFEE', 'Blue Heron Coffee'],
  ['HARBOR HOME 0114', 'Harbor Home'],
  ['CITY TRANSIT FARE', 'City Transit'],
  ['MAPLE STREET BOOKS', 'Maple Street Books'],
  ['SUNRISE DINER', 'Sunrise Diner'],
  ['GREENLEAF GARDEN CTR', 'Greenleaf Garden Center'],
  ['OAK & PINE HARDWARE', 'Oak & Pine Hardware'],
  ['RIVERSIDE CINEMA', 'Riverside Cinema'],
  ['PEAK OUTDOOR SUPPLY', 'Peak Outdoor Supply'],
  ['LUNA PHARMACY 88', 'Luna Pharmacy'],
];
const prices = [64.18, 4.75, 20, 2.9, 31.25, 18.4, 100, 47.99, 12.5, 129, 8.36, 1049.5, 23.1];
const basket = ['Table lamp, brass', 'Linen cushion', 'Gift wrap'];

function purchase(number: number, day: string, statementDate: string) {
  const [description, addressLine1] = shops[number % shops.length];
  return {
    ...entry(day, statementDate),
    amount: prices[number % prices.length],
    description,
    tranCategory: 'PRCH',
    itemList: number === 24 ? basket.map((item, index) => ({ description: item, quantity: 1, sequenceNo: index })) : [],
    location: { addressLine1 },
  };
}

const payment = (number: number, day: string, statementDate: string): Entry => ({
  ...entry(day, statementDate),
  amount: -50 - 25 * (number % 4),
  description: 'THANK YOU',
  tranCategory: 'PYMT',
  itemList: [],
  location: { addressLine1: 'Bank transfer' },
});

/** The bank sends days as midnight in UTC. */
const entry = (day: string, statementDate: string) => ({
  tranDate: `${day}T00:00:00Z`,
  effPostedDate: `${day}T00:00:00Z`,
  statementDate,
});
