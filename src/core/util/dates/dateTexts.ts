import type { CalendarDate } from './CalendarDate';
import { formatDate, formatShortDate, timeOfDayText } from './formatDate';
import { dateOf, daysAgo, toWallTime } from './WallTime';

/** When a message was written, in the fewest words: "8:05 a.m." today, then "Yesterday", then "05/01/24". */
export function formatMessageTimestamp(stamp: string, yesterday: string): string {
  const time = toWallTime(stamp);
  const age = time && daysAgo(dateOf(time));
  if (age === 0) return timeOfDayText(Number(formatDate(stamp, 'H')), Number(formatDate(stamp, 'mm')));
  return age === 1 ? yesterday : formatShortDate(stamp);
}

/** "05/01/2024, 5:00 PM (ET)" */
export function formatEasternTimestamp(stamp: string): string {
  const text = formatDate(stamp, 'MM/dd/yyyy, h:mm a');
  return text && `${text} (ET)`;
}

/** "1st", "22nd", "13th"; a day of the month may come as "05". */
export function ordinalDay(day: number | string): string {
  const number = Number(day);
  const isTeen = number >= 11 && number <= 13;
  const suffix = isTeen ? undefined : ['', 'st', 'nd', 'rd'][number % 10];
  return `${number}${suffix || 'th'}`;
}

/** "21st" for a day that may be unknown: "N/A" for what no month has. */
export const ordinalDayNumber = (day: number): string => (day >= 1 && day <= 31 ? ordinalDay(day) : 'N/A');

/** "21st May 2024", as dates of a list are spoken. */
export const formatOrdinalDate = (date: CalendarDate): string =>
  `${ordinalDay(formatDate(date, 'd'))} ${formatDate(date, 'MMMM yyyy')}`;
