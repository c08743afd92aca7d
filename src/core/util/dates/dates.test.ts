/*
 * Checks how dates are read, compared and worded. Texts must show the day and time they are
 * written with, moments the phone's own time, and `EasternTime` New York's, so the tests that
 * could depend on the zone run once for each zone of `inEveryTimeZone`. The tests at the end need
 * neither clock nor zone and run once.
 */
import { toDateTime } from './CalendarDate';
import {
  formatEasternTimestamp,
  formatMessageTimestamp,
  formatOrdinalDate,
  ordinalDay,
  ordinalDayNumber,
} from './dateTexts';
import { EasternTime } from './EasternTime';
import {
  formatDate,
  formatDateByTime,
  formatLongDate,
  formatShortDate,
  formatTimeOfDay,
  formatWeekdayDate,
} from './formatDate';
import { inEveryTimeZone } from './inEveryTimeZone';
import { isPastDate, parseTypedDate } from './parseDate';

afterEach(() => jest.useRealTimers());

/**
 * A text ending in "Z" sets the same moment everywhere; a `Date` built from parts sets the same
 * local time in each zone. The latter must be built inside a test, as the zone changes only in
 * `beforeAll`.
 */
const setClock = (moment: string | Date) => jest.useFakeTimers({ now: new Date(moment) });

inEveryTimeZone(() => {
  // March 8, 2024 is a Friday, so `sundayFrom` adds two days and summer time begins on March 10 at
  // 07:00 UTC. November 1, 2026 is itself a Sunday and nothing is added; at 06:00 UTC the clocks
  // fall back to one.
  it.each([
    ['2024-05-02T04:30:00Z', '2024-05-02T00:30:00'],
    ['2024-01-01T04:59:59Z', '2023-12-31T23:59:59'],
    // The last second before each change of the clocks, and the first one after it.
    ['2024-03-10T06:59:59Z', '2024-03-10T01:59:59'],
    ['2024-03-10T07:00:00Z', '2024-03-10T03:00:00'],
    ['2026-11-01T05:59:59Z', '2026-11-01T01:59:59'],
    ['2026-11-01T06:00:00Z', '2026-11-01T01:00:00'],
  ])('at %s the clocks of New York show %s', (moment, shown) => {
    setClock(moment);

    expect(EasternTime.now()).toBe(shown);
    expect(EasternTime.today()).toBe(shown.slice(0, 10));
  });

  it('shows the day that the bank wrote', () => {
    expect(formatShortDate('2024-05-01')).toBe('05/01/24');
    // Converted to Denver's time, this would be April 30.
    expect(formatLongDate('2024-05-01T00:00:00.000Z')).toBe('May 1, 2024');
    expect(formatWeekdayDate('20240501')).toBe('Wednesday, May 1');
    expect(formatDateByTime('2024-05-01', 17, 0)).toBe('05/01/24 by 5:00 p.m. ET');
    expect(formatOrdinalDate('2024-05-21')).toBe('21st May 2024');
    expect(formatEasternTimestamp('2024-05-01T17:00:00Z')).toBe('05/01/2024, 5:00 PM (ET)');
  });

  it('shows a moment as the phone’s own clock does', () => {
    expect(formatDate(new Date(2024, 0, 31, 0, 5), 'MM/dd/yy hh:mm a')).toBe('01/31/24 12:05 AM');
    expect(formatDate(toDateTime('2024-01-31 23:55'), 'dd MMMM yyyy H:mm:ss')).toBe('31 January 2024 23:55:00');
  });

  // All are 04:55 UTC on February 1; the last needs a colon put into its offset before `Date`
  // reads it.
  it.each(['2024-02-01T04:55:00Z', '2024-01-31T23:55:00.000-05:00', '2024-01-31T23:55:00.000-0500'])(
    'reads %s as the moment that it is',
    written => expect(toDateTime(written)).toEqual(new Date(Date.UTC(2024, 1, 1, 4, 55))),
  );

  // Calendar days count, not hours: 23:50 is "Yesterday" after little more than eight hours. A
  // stamp from tomorrow has the age -1 and gets its date.
  it.each([
    ['2024-03-10T08:05:00Z', '8:05 a.m.'],
    ['2024-03-10T00:00:00Z', '12:00 a.m.'],
    ['2024-03-09T23:50:00Z', 'Yesterday'],
    ['2024-03-08T23:50:00Z', '03/08/24'],
    ['2024-03-11T00:10:00Z', '03/11/24'],
    ['soon', ''],
  ])('in the morning of March 10 a message of %s says "%s"', (stamp, shown) => {
    setClock(new Date(2024, 2, 10, 8, 10));

    expect(formatMessageTimestamp(stamp, 'Yesterday')).toBe(shown);
  });

  it.each([
    ['02/29/2024', true],
    ['05/01/2024', true],
    ['05/02/2024', false],
    ['02/29/2023', false],
    ['04/31/2020', false],
    ['1/1/2020', false],
    ['13/01/2020', false],
  ])('on the evening of May 1 %s counts as a past date: %s', (typed, isPast) => {
    // In New York this is already May 2 in UTC, so a comparison by UTC would take 05/02 for past.
    // Today itself counts as past.
    setClock(new Date(2024, 4, 1, 23, 30));

    const date = parseTypedDate(typed);
    expect(date !== undefined && isPastDate(date)).toBe(isPast);
  });
});

it.each([
  [0, 5, '12:05 a.m. ET'],
  [12, 0, '12:00 p.m. ET'],
  [17, 0, '5:00 p.m. ET'],
  [23, 59, '11:59 p.m. ET'],
])('writes the cut-off %i:%i as %s', (hour, minute, shown) => {
  expect(formatTimeOfDay(hour, minute)).toBe(shown);
});

// Names of up to five letters stay whole; September keeps four letters, the others three.
it('shortens months as newspapers do', () => {
  const dates = ['2024-09-03', '2024-05-01', '2024-07-31', '2024-12-01'];

  expect(dates.map(date => formatDate(date, 'MMM. d, y'))).toEqual([
    'Sept. 3, 2024',
    'May 1, 2024',
    'July 31, 2024',
    'Dec. 1, 2024',
  ]);
});

// 11 to 13 take "th" in spite of their last digit.
it('gives days of the month their endings', () => {
  expect(['01', '2', '11', '12', '13', '22', '23', '30'].map(ordinalDay).join(' ')).toBe(
    '1st 2nd 11th 12th 13th 22nd 23rd 30th',
  );
  expect([31, 0, 32].map(ordinalDayNumber)).toEqual(['31st', 'N/A', 'N/A']);
});
