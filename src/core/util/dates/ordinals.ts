import type { CalendarDate } from './CalendarDate';
import { formatDate } from './formatDate';

/** "1st", "22nd", "13th"; a day of the month may come as "05". */
export function ordinalDay(day: number | string): string {
  const number = Number(day);
  const isTeen = number >= 11 && number <= 13;
  const suffix = isTeen ? undefined : ['', 'st', 'nd', 'rd'][number % 10];
  return `${number}${suffix || 'th'}`;
}

/** The same for a day that may be unknown: "N/A" for what no month has. */
export const ordinalDayNumber = (day: number): string => (day >= 1 && day <= 31 ? ordinalDay(day) : 'N/A');

/** "21st May 2024", as dates of a list are spoken. */
export const formatOrdinalDate = (date: CalendarDate): string =>
  `${ordinalDay(formatDate(date, 'd'))} ${formatDate(date, 'MMMM yyyy')}`;
