import { type CalendarDate, daysBetween, toCalendarDate } from './CalendarDate';

/**
 * What a calendar and the clock beside it show, "2024-05-01T17:00:00"; compares with `<`.
 * It belongs to no zone: the bank's message stamps end in "Z", but are New York's time and meant to be shown as written.
 */
export type WallTime = `${CalendarDate}T${string}`;

/** A text as it is written, whatever zone it names; a moment as the phone's clock shows it. */
export function toWallTime(value: string | Date): WallTime | undefined {
  if (value instanceof Date) return wallTimeAt(value, -value.getTimezoneOffset());
  const date = toCalendarDate(value);
  const [, hourAndMinute = '00:00', second = ':00'] = /[T ](\d{2}:\d{2})(:\d{2})?/.exec(value) ?? [];
  return date && `${date}T${hourAndMinute}${second}`;
}

/** The wall time at a moment where clocks are ahead of UTC by some minutes. */
export const wallTimeAt = (moment: Date, minutesAhead: number) =>
  new Date(moment.getTime() + minutesAhead * 60_000).toISOString().slice(0, 19) as WallTime;

export const dateOf = (time: WallTime) => time.slice(0, 10) as CalendarDate;

/** The day that the phone shows. What the bank does "today" follows New York: see `EasternTime.today`. */
export const phoneToday = (): CalendarDate => dateOf(wallTimeAt(new Date(), -new Date().getTimezoneOffset()));

/** Negative for days to come. */
export const daysAgo = (date: CalendarDate): number => daysBetween(date, phoneToday());
