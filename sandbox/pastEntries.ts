import { type Entry, entry, payment, statementDays, sumOf } from './accountBook';
import { addDays, easternDay } from './easternDay';

interface CardUse {
  dueDate: string;
  /** What purchases have cost since the last statement, and how many there were. */
  recent: { cents: number; count: number };
  /** What they cost on each statement, the newest first. */
  spentInCents: number[];
  /** What is never paid off, such as promotional plans. */
  keptInCents?: number;
  /** Which payment came back: 0 is that on the last statement. */
  returnedPayment?: number;
  /** Since then the card is locked: only `others` have passed. */
  lockedOn?: string;
  /** Whatever else there was. */
  others?: Entry[];
}

/** What somebody has bought and paid: each month they pay what the last statement said. */
export function pastEntries(use: CardUse): Entry[] {
  const { dueDate, recent, spentInCents, keptInCents = 0, returnedPayment, lockedOn, others = [] } = use;
  const statements = statementDays(dueDate);
  const entries: Entry[] = [];
  for (let month = spentInCents.length - 1; month >= 0; month--) {
    const [statement, before] = statements.slice(month);
    const owedInCents = sumOf([...entries, ...others.filter(({ day }) => day <= before)]) - keptInCents;
    const isReturned = month === returnedPayment;
    if (owedInCents > 0) entries.push({ ...payment(addDays(before, 10), owedInCents), isReturned });
    if (isReturned) entries.push(entry(addDays(before, 13), 'PYMT', owedInCents, 'PAYMENT RETURNED', 'Bank transfer'));
    const until = lockedOn && lockedOn < statement ? lockedOn : statement;
    entries.push(...purchases(before, until, spentInCents[month], 8, month));
  }
  return [...entries, ...others, ...purchases(statements[0], easternDay(0), recent.cents, recent.count)];
}

/** So many of them after one day and until another, which cost that much together. */
export function purchases(after: string, until: string, cents: number, count: number, first = 0): Entry[] {
  const dayCount = (Date.parse(until) - Date.parse(after)) / 86_400_000;
  const days = Array.from({ length: dayCount }, (_, index) => addDays(until, -index));
  const newYear = `${easternDay(0).slice(0, 4)}-01-01`;
  // Nobody pays the same each time.
  const weightOf = (number: number) => shops[number % shops.length][2] * (5 + ((number * 5) % 8));
  const weights = Array.from({ length: count }, (_, index) => weightOf(first + index));
  const total = weights.reduce((sum, weight) => sum + weight, 0);
  let spent = 0;
  return weights.map((weight, index) => {
    const isOnNewYear = index === count - 1 && days.includes(newYear);
    const day = isOnNewYear ? newYear : days[Math.floor((index * dayCount) / count)];
    const spentBefore = Math.round((cents * spent) / total);
    spent += weight;
    return purchase(first + index, day, Math.round((cents * spent) / total) - spentBefore);
  });
}

/** What shops are called on papers and by people, and how much is left there compared with others. */
const shops = [
  ['NORTHSIDE GROCERY 0231', 'Northside Grocery', 17],
  ['BLUE HERON COFFEE', 'Blue Heron Coffee', 4],
  ['HARBOR HOME 0114', 'Harbor Home', 24],
  ['CITY TRANSIT FARE', 'City Transit', 3],
  ['MAPLE STREET BOOKS', 'Maple Street Books', 9],
  ['SUNRISE DINER', 'Sunrise Diner', 7],
  ['GREENLEAF GARDEN CTR', 'Greenleaf Garden Center', 14],
  ['OAK & PINE HARDWARE', 'Oak & Pine Hardware', 12],
  ['RIVERSIDE CINEMA', 'Riverside Cinema', 6],
  ['PEAK OUTDOOR SUPPLY', 'Peak Outdoor Supply', 21],
  ['LUNA PHARMACY 88', 'Luna Pharmacy', 8],
] as const;

/** The number says in which shop. */
export function purchase(number: number, day: string, cents: number): Entry {
  const [description, place] = shops[number % shops.length];
  return entry(day, 'PRCH', cents, description, place);
}
