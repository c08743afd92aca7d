import { CrashLog } from '../../crash/CrashLog';
import { type CalendarDate, weekdayOf } from './CalendarDate';
import { dateOf, toWallTime, type WallTime } from './WallTime';

const months = 'January February March April May June July August September October November December'.split(' ');
const weekdays = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ');

type Shown = string | Date | null | undefined;

/**
 * A day or time in a pattern: y year, M month, d day, E weekday, H and h hour, m minute, s second, a AM or PM.
 * "MMM." is the month as newspapers shorten it: "Sept. 3", "May 1".
 * Texts are taken as they are written, moments as the phone's clock shows them; what is missing or no date gives "".
 */
export function formatDate(date: Shown, pattern: string): string {
  const time = date ? toWallTime(date) : undefined;
  if (time) {
    const parts = partsOf(time);
    return pattern.replace(/y+|MMM\.|M+|d+|E+|H+|h+|m+|s+|a/g, letters => String(parts[letters]));
  }
  if (date) void CrashLog.recordError('Common Functions', 'invalid date format');
  return '';
}

/** "05/01/24" */
export const formatShortDate = (date: Shown) => formatDate(date, 'MM/dd/yy');
/** "05/01/2024" */
export const formatDateMmDdYyyy = (date: Shown) => formatDate(date, 'MM/dd/yyyy');
/** "May 1, 2024", as dates are spoken. */
export const formatLongDate = (date: Shown) => formatDate(date, 'MMMM d, y');
/** "Wednesday, May 1" */
export const formatWeekdayDate = (date: Shown) => formatDate(date, 'EEEE, MMMM d');

function partsOf(time: WallTime): Record<string, string | number> {
  const [year, month, day, hour, minute, second] = time.split(/\D/);
  const monthName = months[Number(month) - 1];
  const weekday = weekdays[weekdayOf(dateOf(time))];
  const hourOfTwelve = Number(hour) % 12 || 12;
  return {
    y: year,
    yy: year.slice(2),
    yyyy: year,
    M: Number(month),
    MM: month,
    MMM: monthName.slice(0, 3),
    'MMM.': monthName.length <= 5 ? monthName : `${monthName.slice(0, monthName === 'September' ? 4 : 3)}.`,
    MMMM: monthName,
    d: Number(day),
    dd: day,
    EEE: weekday.slice(0, 3),
    EEEE: weekday,
    H: Number(hour),
    HH: hour,
    h: hourOfTwelve,
    hh: String(hourOfTwelve).padStart(2, '0'),
    mm: minute,
    ss: second,
    a: Number(hour) < 12 ? 'AM' : 'PM',
  };
}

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
