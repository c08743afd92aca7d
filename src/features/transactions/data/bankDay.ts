import { field } from '@/core/records/record';
import { type CalendarDate, toCalendarDate, toDateTime } from '@/core/util/dates/CalendarDate';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { dateOf } from '@/core/util/dates/WallTime';

/** A day in the books of the bank: as it is written, and for a moment the day that New York has then. */
export const bankDay = () => field<CalendarDate | null>(undefined, toBankDay, null);

/** For what never lacks one; a day that cannot be read lies before all others. */
export const requiredBankDay = () => field<CalendarDate>(undefined, toBankDay, '1000-01-01');

// With a zone, and not at midnight, which stands for a day without a time.
const moment = /[T ](?!00:00(:00(\.0+)?)?[Z+-]).+(Z|[+-]\d{2}:\d{2})$/;

function toBankDay(value: unknown): CalendarDate | undefined {
  const time = moment.test(String(value)) ? toDateTime(value) : undefined;
  return time ? dateOf(EasternTime.toEastern(time)) : toCalendarDate(value);
}
