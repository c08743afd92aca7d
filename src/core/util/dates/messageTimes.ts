import { formatDate, formatShortDate } from './formatDate';
import { timeOfDayText } from './timeOfDay';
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
