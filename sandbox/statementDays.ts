import { easternDay } from './easternDay';

/** On which days statements have been made, the newest first: one a month, the last about two weeks ago. */
export function statementDays(count: number): string[] {
  const [year, month, day] = easternDay(-13).split('-').map(Number);
  // Every month has that day.
  const monthsAgo = (months: number) => new Date(Date.UTC(year, month - 1 - months, Math.min(day, 28)));
  return Array.from({ length: count }, (_, months) => monthsAgo(months).toISOString().slice(0, 10));
}
