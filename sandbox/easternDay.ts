// Making one takes fifty times as long as using it.
const clock = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'America/New_York',
  dateStyle: 'short',
  timeStyle: 'medium',
});

/** A day as many days from today as asked for, on the bank's clock in New York: "2024-05-01". */
export function easternDay(daysFromToday: number): string {
  return addDays(easternTime().slice(0, 10), daysFromToday);
}

/** The bank's clock right now, as its messages have it: "2024-05-01T17:00:00Z", although that is not the time in UTC. */
export const easternTime = () => `${clock.format(new Date()).replace(' ', 'T')}Z`;

export function addDays(day: string, days: number): string {
  const date = new Date(day);
  date.setUTCDate(date.getUTCDate() + days);
  return date.toISOString().slice(0, 10);
}

/** That date in the month of `day`, or so many months later; the last day of a shorter month. */
export function dateInMonth(date: number, day: string, months = 0): string {
  const [year, month] = day.split('-').map(Number);
  const lastOfMonth = new Date(Date.UTC(year, month + months, 0));
  return addDays(lastOfMonth.toISOString().slice(0, 10), Math.min(date - lastOfMonth.getUTCDate(), 0));
}
