import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { listAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { toText } from '@/core/records/conversions';
import { field, type RecordOf, record, text } from '@/core/records/record';

const sentAt = /^(0\d|1[0-2])\/([0-2]\d|3[01])\/\d\d (0\d|1[0-2]):[0-5]\d [AP]M$/i;

/** An alert that the bank has sent. */
export const AlertHistoryEntry = record('AlertHistoryEntry', {
  /** "05/01/24 03:15 PM", shown as it is written: it names no zone. Empty for what is no time. */
  dateTime: field('dateTime', value => toText(value)?.trim().match(sentAt)?.[0], ''),
  alert: text(),
});
export type AlertHistoryEntry = RecordOf<typeof AlertHistoryEntry>;

/** Those of the last 60 days, the newest first. */
export const getAlertHistory = () =>
  PerformanceMonitor.timeAction('Account Alerts History', () =>
    api.get('/card-services/alerts/history', listAnswer(AlertHistoryEntry)),
  );
