import type { Cardholder, PromoPlan } from './cardholders';
import { addDays, dateInMonth, easternDay } from './easternDay';

/** Whatever changes a balance. All that the bank says of an account's money follows from the list of these. */
export interface Entry {
  day: string;
  /** Until then it is pending, and no part of the balance. */
  postingDay: string;
  /** Below zero for what comes in. */
  amountInCents: number;
  category: Category;
  description: string;
  /** Where it was bought, or how it was paid. */
  place: string;
  items?: string[];
  /** The bank could not collect this payment. */
  isReturned?: boolean;
}

/** PRCH is a purchase, PYMT a payment. */
type Category = 'PRCH' | 'PYMT' | 'TRANSFER' | 'FEE' | 'CREDIT';

/** The days up to a statement, and what it says. */
interface BillingCycle {
  startDate: string;
  statementDate: string;
  entries: Entry[];
  balanceInCents: number;
  /** What is still missing of the last statement's minimum payment. */
  unpaidInCents: number;
  /** It holds what is missing, too. */
  minimumPaymentInCents: number;
}

/** What the bank calls the statement that is still to come. */
export const openStatement = '9999-01-01';

export const sumOf = (entries: readonly Entry[]) => entries.reduce((sum, { amountInCents }) => sum + amountInCents, 0);

export const entry = (day: string, category: Category, amountInCents: number, description: string, place: string) => ({
  day,
  postingDay: day,
  amountInCents,
  category,
  description,
  place,
});

export const payment = (day: string, amountInCents: number): Entry =>
  entry(day, 'PYMT', -amountInCents, 'THANK YOU', 'Bank transfer');

export const isStillToCome = ({ day }: { day: string }) => day >= easternDay(0);

/** Scheduled payments are among them once their day is over; then the bank needs one more to collect the money. */
export function entriesOf({ entries, scheduledPayments }: Cardholder): Entry[] {
  const today = easternDay(0);
  const payments = scheduledPayments
    .filter(({ day }) => day < today)
    .map(({ day, amountInCents }) => ({ ...payment(day, amountInCents), postingDay: addDays(day, 2) }));
  return [...entries.filter(({ day }) => day <= today), ...payments];
}

/** The newest first, which is still open. Each goes on from the balance of the one before. */
export function billingCyclesOf(cardholder: Cardholder): BillingCycle[] {
  const today = easternDay(0);
  const posted = entriesOf(cardholder).filter(({ postingDay }) => postingDay <= today);
  const days = statementDays(cardholder.account.dueDate ?? today);
  const beginning = days.findIndex(day => posted.every(({ postingDay }) => postingDay > day));
  let last = { statementDate: days[beginning], balanceInCents: 0, minimumPaymentInCents: 0 };
  return [openStatement, ...days.slice(0, beginning)]
    .reverse()
    .map(statementDate => {
      const entries = posted.filter(({ postingDay }) => last.statementDate < postingDay && postingDay <= statementDate);
      const balanceInCents = last.balanceInCents + sumOf(entries);
      const paidInCents = -sumOf(entries.filter(({ category }) => category === 'PYMT'));
      const unpaidInCents = Math.max(0, last.minimumPaymentInCents - paidInCents);
      const cycle = {
        startDate: addDays(last.statementDate, 1),
        statementDate,
        entries,
        balanceInCents,
        unpaidInCents,
        minimumPaymentInCents: Math.max(0, Math.min(balanceInCents, unpaidInCents + usualMinimumOf(balanceInCents))),
      };
      last = cycle;
      return cycle;
    })
    .reverse();
}

/** 3.5% in whole dollars, but no less than $29. */
const usualMinimumOf = (balanceInCents: number) => Math.max(2900, Math.ceil((balanceInCents * 0.035) / 100) * 100);

/** The figures of today. */
export function figuresOf(cardholder: Cardholder) {
  const { account } = cardholder;
  const [open, last, previous] = billingCyclesOf(cardholder);
  const dueDate = last ? account.dueDate : null;
  // Payments count for what is late first.
  const isLate = last && last.minimumPaymentInCents - open.unpaidInCents < last.unpaidInCents;
  return {
    balanceInCents: open.balanceInCents,
    availableCreditInCents: account.creditLimitInCents - open.balanceInCents,
    statementBalanceInCents: last?.balanceInCents ?? 0,
    minimumPaymentInCents: open.unpaidInCents,
    /** It has passed when somebody is late. */
    dueDate: dueDate && dueDateAfter((isLate ? previous : last).statementDate, dueDate),
    /** A day that has passed stands there until the next statement names another one. */
    billedDueDate: dueDate && dueDateAfter(last.statementDate, dueDate),
    nextStatementDate: dueDate && dateInMonth(Number(last.statementDate.slice(-2)), last.statementDate, 1),
    promoPlans: plansIn(open.balanceInCents, account.promoPlans),
  };
}

/** Who pays more than all the rest has paid off plans, too. */
function plansIn(balanceInCents: number, plans: readonly PromoPlan[]): PromoPlan[] {
  let left = balanceInCents;
  return plans.flatMap(plan => {
    const owedInCents = Math.min(plan.balanceInCents, left);
    left -= owedInCents;
    return owedInCents > 0 ? { ...plan, balanceInCents: owedInCents } : [];
  });
}

/** `dueDate` is any day on which payments are due. */
export const dueDateAfter = (day: string, dueDate: string): string => {
  const inThisMonth = dateInMonth(Number(dueDate.slice(-2)), day);
  return inThisMonth > day ? inThisMonth : dateInMonth(Number(dueDate.slice(-2)), day, 1);
};

/** Those of three years, the newest first: one a month, 25 days before payments are due. */
export function statementDays(dueDate: string): string[] {
  // Every month has that day.
  const date = Math.min(Number(addDays(dueDate, -25).slice(-2)), 28);
  const yesterday = easternDay(-1);
  const isThisMonth = dateInMonth(date, yesterday) <= yesterday;
  return Array.from({ length: 36 }, (_, months) => dateInMonth(date, yesterday, (isThisMonth ? 0 : -1) - months));
}
