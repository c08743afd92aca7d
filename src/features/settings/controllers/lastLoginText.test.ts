/*
 * Freezes the clock and checks the wording of the last sign-in around the limits between minutes,
 * hours, days and years.
 */
import { lastLoginText } from './lastLoginText';

afterEach(() => jest.useRealTimers());

// Many rows sit on a limit: 11:58:20 is 100 seconds ago, past the 90 but still one whole minute,
// and 05:00:00 is exactly seven hours ago, where the time of day takes over.
it.each([
  ['2027-05-20 12:00:30', 'about a minute ago'],
  ['2027-05-20 12:02:00', 'about a minute ago'],
  ['2027-05-20 11:58:20', '1 minute ago'],
  ['2027-05-20 11:58:00', '2 minutes ago'],
  ['2027-05-20 11:00:00', '1 hour ago'],
  ['2027-05-20 10:59:00', '1 hour 1 minute ago'],
  ['2027-05-20 10:30:00', '1 hour 30 minutes ago'],
  ['2027-05-20 08:59:00', '3 hours 1 minute ago'],
  ['2027-05-20 09:51:00', '2 hours 9 minutes ago'],
  ['2027-05-20 05:00:00', 'Today at 05:00 AM'],
  ['2027-05-19 23:30:00', 'Yesterday at 11:30 PM'],
  ['2027-05-04 14:07:00', '04 May at 02:07 PM'],
  ['2026-05-04 14:07:00', '04 May 2026 at 02:07 PM'],
])('someone who signed in at %s reads at noon: %s', (login, words) => {
  jest.useFakeTimers({ now: new Date('2027-05-20T12:00:00') });
  expect(lastLoginText(new Date(login.replace(' ', 'T')))).toBe(`Last login: ${words}`);
});

// In the second row 110 minutes have passed, too many for minutes, and the other year then wins
// over "Yesterday".
it.each([
  ['2027-01-01T00:20:00', '2026-12-31T23:30:00', '50 minutes ago'],
  ['2027-01-01T01:20:00', '2026-12-31T23:30:00', '31 December 2026 at 11:30 PM'],
  ['2027-03-02T01:20:00', '2027-03-01T23:30:00', 'Yesterday at 11:30 PM'],
])('at %s, minutes come first and the year next for a sign-in at %s', (now, login, words) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(lastLoginText(new Date(login))).toBe(`Last login: ${words}`);
});
