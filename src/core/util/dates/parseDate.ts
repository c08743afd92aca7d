import { type CalendarDate, toCalendarDate } from './CalendarDate';
import { phoneToday } from './WallTime';

/** "05/01/2024", as people type it. */
export function parseTypedDate(text: string): CalendarDate | undefined {
  const [, month, day, year] = /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(text) ?? [];
  return toCalendarDate(`${year}-${month}-${day}`);
}

/** For dates of birth. */
export const isPastDate = (date: CalendarDate): boolean => date <= phoneToday();
