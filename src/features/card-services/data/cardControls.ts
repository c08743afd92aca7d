import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { listAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { flag, memberOf, nested, type RecordOf, record, text } from '@/core/records/record';

const CardLockStatus = { locked: 'Y', unlocked: 'N' } as const;

const CardLockSettings = record('CardLockSettings', {
  cardLocked: memberOf<keyof typeof CardLockStatus>(CardLockStatus, 'unlocked'),
  emailNotificationsOn: flag(),
  mobileNotificationsOn: flag(),
  recurringChargesAllowedwhenLocked: flag(),
});

/** One of the account's cards, and whether it is locked. */
export const CardInfo = record('CardInfo', {
  accountId: text(),
  accountNoEndingIn: text(),
  firstName: text(),
  lastName: text(),
  primaryCardholder: flag(),
  authBuyer: flag(),
  cardLockSettings: nested(CardLockSettings),
});
export type CardInfo = RecordOf<typeof CardInfo>;

export const getCardControls = () =>
  PerformanceMonitor.timeAction('Get Cards Info', () =>
    api.get('/card-services/controls/settings', listAnswer(CardInfo)),
  );
