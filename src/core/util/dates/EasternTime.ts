import { addDays, type CalendarDate, weekdayOf } from './CalendarDate';
import { dateOf, type WallTime, wallTimeAt } from './WallTime';

/**
 * New York's calendar and clock, which the bank's days follow: late in the evening in Denver it is already tomorrow.
 * By rule and not with `Intl`, which has faults with zones on iOS.
 */
export const EasternTime = {
  toEastern: (moment: Date): WallTime => wallTimeAt(moment, isSummerTime(moment) ? -240 : -300),

  now: (): WallTime => EasternTime.toEastern(new Date()),

  today: (): CalendarDate => dateOf(EasternTime.now()),

  /** For comparing with `now`; hour 24 is the end of the day. */
  atTimeOnDate: (date: CalendarDate, hour: number, minute: number): WallTime =>
    `${date}T${twoDigits(hour)}:${twoDigits(minute)}:00`,
};

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** From the second Sunday of March to the first one of November; both changes are at two in the morning. */
function isSummerTime(moment: Date): boolean {
  const year = moment.getUTCFullYear();
  const begin = Date.parse(`${sundayFrom(`${year}-03-08`)}T07:00:00Z`);
  const end = Date.parse(`${sundayFrom(`${year}-11-01`)}T06:00:00Z`);
  return begin <= moment.getTime() && moment.getTime() < end;
}

const sundayFrom = (date: CalendarDate) => addDays(date, (7 - weekdayOf(date)) % 7);
