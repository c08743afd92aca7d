import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { keptAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { toText } from '@/core/records/conversions';
import { calendarDate, listOf, nested, type RecordOf, record, text } from '@/core/records/record';

/** Somebody else who has a card of the account. */
const AuthorizedBuyer = record('AuthorizedBuyer', { firstName: text(), middleInitial: text(), lastName: text() });
export type AuthorizedBuyer = RecordOf<typeof AuthorizedBuyer>;

/** What the bank knows of the cardholder besides the shared data. */
export const ProfileInfo = record('ProfileInfo', {
  username: { ...text(), read: value => toText(value)?.toLowerCase() },
  passwordUpdatedDate: calendarDate(),
  /** "N" for those who cannot ask for more credit. */
  creditLimitEligibilityIndicator: text(),
  /** What becomes of the payment protection: "E" and "U" while the account is being enrolled or unenrolled. */
  accountVantelPendingAction: text(),
  authBuyer: nested(record('AuthorizedBuyers', { authBuyers: listOf(AuthorizedBuyer) })),
});
export type ProfileInfo = RecordOf<typeof ProfileInfo>;

export const getProfileInfo = () =>
  PerformanceMonitor.timeAction('Profile Info', () =>
    api.get('/profile', keptAnswer(ProfileInfo), { headers: ApiUrlBuilder.buildAuthHeaderMap }),
  );
