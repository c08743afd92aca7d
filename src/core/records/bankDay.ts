import { type CalendarDate, toCalendarDate, toDateTime } from '../util/dates/CalendarDate';
import { EasternTime } from '../util/dates/EasternTime';
import { dateOf } from '../util/dates/WallTime';
import { field } from './record';

/** A day in the books of the bank: as it is written, and for a moment the day that New York has then. */
export const bankDay = () => field<CalendarDate | null>(undefined, toBankDay, null);

const missingDay: CalendarDate = '1000-01-01';

/** For what cannot be shown without its day: `hasItsDays` leaves out what lacks one. */
export const requiredBankDay = () => field<CalendarDate>(undefined, toBankDay, missingDay);

export const hasItsDays = (entry: object) => !Object.values(entry).includes(missingDay);

// With a zone, and not at midnight, which stands for a day without a time.
const moment = /[T ](?!00:00(:00(\.0+)?)?[Z+-]).+(Z|[+-]\d{2}:?\d{2})$/;

// Days are written as numbers, too, such as 20240501: whatever is higher counts milliseconds since 1970.
const highestDay = 1e8;

function toBankDay(value: unknown): CalendarDate | undefined {
  if (typeof value === 'number' && value > highestDay) return toBankDay(isoText(value));
  const time = moment.test(String(value)) ? toDateTime(value) : undefined;
  return time ? dateOf(EasternTime.toEastern(time)) : toCalendarDate(value);
}

function isoText(milliseconds: number): string | undefined {
  const time = new Date(milliseconds);
  return Number.isNaN(time.getTime()) ? undefined : time.toISOString();
}
