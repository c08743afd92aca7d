import { toText } from '../../records/conversions';

/** A day without time or zone, "2024-05-01"; compares with `<`. Never converted between zones. */
export type CalendarDate = `${number}-${number}-${number}`;

const isoDate = /^(\d{4})-?(\d{2})-?(\d{2})(?:[T ].*)?$/;

/** The day that a date or date-time is written with, whatever zone it names; "20240501" and 20240501 are read, too. */
export function toCalendarDate(value: unknown): CalendarDate | undefined {
  const match = isoDate.exec(toText(value)?.trim() ?? '');
  if (!match) return undefined;
  const [year, month, day] = match.slice(1).map(Number);
  const date = new Date(Date.UTC(year, month - 1, day));
  const exists = date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
  return exists ? (`${match[1]}-${match[2]}-${match[3]}` as CalendarDate) : undefined;
}

const dateTimeText = /^([\d-]{8,10})(?:[T ](\d{2}:\d{2}(?::\d{2})?)(?:\.\d+)?(Z|[+-]\d{2}:?\d{2})?)?$/;

/** A moment, to the second; a text that names no zone means the phone's own time. */
export function toDateTime(value: unknown): Date | undefined {
  const [, written, time = '00:00', zone = ''] = dateTimeText.exec(toText(value)?.trim() ?? '') ?? [];
  const day = toCalendarDate(written);
  // Always with a time: a date alone would be read as midnight in UTC.
  // Some servers write "+0000", which not every phone reads.
  const moment = new Date(`${day}T${time}${zone.replace(/(\d{2})(\d{2})$/, '$1:$2')}`);
  return day && !Number.isNaN(moment.getTime()) ? moment : undefined;
}

export const addDays = (date: CalendarDate, days: number): CalendarDate => {
  const moved = midnight(date);
  moved.setUTCDate(moved.getUTCDate() + days);
  return moved.toISOString().slice(0, 10) as CalendarDate;
};

export const daysBetween = (from: CalendarDate, to: CalendarDate): number =>
  (midnight(to).getTime() - midnight(from).getTime()) / 86_400_000;

/** 0 is Sunday. */
export const weekdayOf = (date: CalendarDate): number => midnight(date).getUTCDay();

// In UTC, where each day has 24 hours.
const midnight = (date: CalendarDate) => new Date(`${date}T00:00:00Z`);
