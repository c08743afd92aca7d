import type { CalendarDate } from './CalendarDate';
import { formatShortDate } from './formatDate';

/** "5:00 p.m." */
export const timeOfDayText = (hour: number, minute: number): string =>
  `${hour % 12 || 12}:${String(minute).padStart(2, '0')} ${hour % 24 < 12 ? 'a.m.' : 'p.m.'}`;

/** "5:00 p.m. ET": times of the bank's day are New York's, whatever zone a brand's settings name. */
export const formatTimeOfDay = (hour: number, minute: number): string => `${timeOfDayText(hour, minute)} ET`;

/** "05/01/24 5:00 p.m. ET" */
export const formatDateTime = (date: CalendarDate, hour: number, minute: number): string =>
  `${formatShortDate(date)} ${formatTimeOfDay(hour, minute)}`;

/** "05/01/24 by 5:00 p.m. ET" */
export const formatDateByTime = (date: CalendarDate, hour: number, minute: number): string =>
  `${formatShortDate(date)} by ${formatTimeOfDay(hour, minute)}`;
