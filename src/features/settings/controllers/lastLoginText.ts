/*
 * Words the time since the last sign-in. The checks run in an order that matters: under 90
 * seconds, under an hour, another year, today, yesterday, and last any other day of this year.
 * Each picks a text and fills its placeholders by name.
 */
import { pageTexts, text } from '@/content/pageTexts';
import { fillText } from '@/content/placeholders/fillValues';
import { formatDate } from '@/core/util/dates/formatDate';
import { dateOf, daysAgo, phoneToday, toWallTime } from '@/core/util/dates/WallTime';

// The keys are the editors' own, hyphens, underscores and capitals included.
const texts = pageTexts('accountSettingMainPage', {
  aboutAMinute: text('account-setting-time-ago-about-a-minute-ago', 'Last login: about a minute ago'),
  minute: text('account-setting-time-ago-minute-ago', 'Last login: {{minute}} minute ago'),
  minutes: text('account_setting_time_ago_minutes_ago', 'Last login: {{minutes}} minutes ago'),
  hour: text('account_setting_time_ago_hour_ago', 'Last login: {{hour}} hour ago'),
  hourMinute: text('account_setting_time_ago_hour_minute_ago', 'Last login: {{hour}} hour {{minute}} minute ago'),
  hourMinutes: text('account_setting_time_ago_hour_minutes_ago', 'Last login: {{hour}} hour {{minutes}} minutes ago'),
  hoursMinute: text('account_setting_time_ago_hours_minute_ago', 'Last login: {{hours}} hours {{minute}} minute ago'),
  hoursMinutes: text(
    'account_setting_time_ago_hours_minutes_ago',
    'Last login: {{hours}} hours {{minutes}} minutes ago',
  ),
  today: text('account_setting_time_today_at', 'Last login: Today at {{time}}'),
  yesterday: text('account_setting_time_yesterday_at', 'Last login: Yesterday at {{time}}'),
  thisYear: text(
    'account_setting_time_current_Year_Last_Login_Time',
    'Last login: {{currentYearLastLoginDate}} at {{currentYearLastLoginTime}}',
  ),
  earlierYear: text(
    'account_setting_time_past_Years_Last_Login_Time',
    'Last login: {{pastYearLastLoginDate}} at {{pastYearLastLoginTime}}',
  ),
});

/** When the cardholder was here last, by the phone's clock: the more exact the shorter it is ago. */
export function lastLoginText(login: Date | null): string {
  // A missing date, or one that yields no wall time, ends in an empty string.
  const wallTime = login && toWallTime(login);
  if (!wallTime) return '';
  // Negative when the sign-in lies ahead: 12:02:00 read at noon gives -120, which the check for 90
  // also catches.
  const seconds = Math.trunc((Date.now() - login.getTime()) / 1000);
  const minutes = Math.trunc(seconds / 60);
  // Also when the bank's clock is ahead.
  if (seconds < 90) return texts.aboutAMinute;
  // Stands before any look at the calendar, so a sign-in at 23:30 read at 00:20 is "50 minutes
  // ago", even across New Year.
  if (minutes < 60) return fillText(minutes === 1 ? texts.minute : texts.minutes, { minute: minutes, minutes });

  const time = formatDate(login, 'hh:mm a');
  const date = dateOf(wallTime);
  // The first four characters are the year. This has to come before the check for yesterday: 31
  // December read on 1 January at 01:20 is given with its full date.
  if (date.slice(0, 4) !== phoneToday().slice(0, 4)) {
    const pastYearLastLoginDate = formatDate(login, 'dd MMMM yyyy');
    return fillText(texts.earlierYear, { pastYearLastLoginDate, pastYearLastLoginTime: time });
  }
  // On the same day, 419 minutes still count as hours and minutes, while 420 give the time of day.
  if (daysAgo(date) === 0) return minutes < 7 * 60 ? hoursAgo(minutes) : fillText(texts.today, { time });
  if (daysAgo(date) === 1) return fillText(texts.yesterday, { time });
  const currentYearLastLoginDate = formatDate(login, 'dd MMMM');
  return fillText(texts.thisYear, { currentYearLastLoginDate, currentYearLastLoginTime: time });
}

/**
 * Gets 60 to 419 minutes. 181 split into 3 hours and 1 minute and take hoursMinute; 90 split into
 * 1 and 30 and take hourMinutes. Both spellings of each name are passed because the texts use
 * either the singular or the plural one.
 */
function hoursAgo(minutesAgo: number): string {
  const hours = Math.trunc(minutesAgo / 60);
  const minutes = minutesAgo % 60;
  const isOne = hours === 1;
  let words = texts.hour;
  if (minutes === 1) words = isOne ? texts.hourMinute : texts.hoursMinute;
  if (minutes > 1) words = isOne ? texts.hourMinutes : texts.hoursMinutes;
  return fillText(words, { hour: hours, hours, minute: minutes, minutes });
}
