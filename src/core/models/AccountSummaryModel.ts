import { toText } from '../records/conversions';
import {
  calendarDate,
  field,
  flag,
  integer,
  nested,
  optionalCents,
  optionalDecimal,
  orElse,
  type RecordOf,
  record,
  text,
} from '../records/record';
import { toCalendarDate } from '../util/dates/CalendarDate';

/** What the bank sends instead of a due date when nothing is due. */
const isNoDueDate = (value: unknown) => /^(NA|\d\d99-?01-?01.*)$/.test(toText(value) ?? '');

// Amounts and dates are null where the bank sends none: a missing balance must not be shown as $0.00.

export const PaymentSummary = record('PaymentSummary', {
  outstandingBalance: optionalCents(),
  lastStatementBalance: optionalCents(),
  minimumDueAmount: optionalCents(),
  /** True when the bank says that there is no due date, which is more than not to know it. */
  hasNoDueDate: field('paymentDueDate', isNoDueDate, false),
  paymentDueDate: field('paymentDueDate', value => (isNoDueDate(value) ? null : toCalendarDate(value)), null),
  currentDueDay: integer(),
  pendingDueDay: integer(),
  nextCycleDate: calendarDate(),
});
export type PaymentSummary = RecordOf<typeof PaymentSummary>;

const AutoPaySummary = record('AutoPaySummary', { dueDay: integer(), nextDueDate: calendarDate(), status: text() });

const CreditSummary = record('CreditSummary', {
  availableCredit: optionalCents(),
  creditLimit: optionalCents(),
  cliRequested: flag(),
});

const RewardsTierProgress = record('RewardsTierProgress', {
  amountEarned: optionalCents(),
  currentTotalPointsAvailable: optionalDecimal(),
});

const ProfilePreferences = record('ProfilePreferences', { paperlessEnrollment: flag() });
const ProfileSummary = record('ProfileSummary', { preferences: nested(ProfilePreferences) });

/** The figures of an account: balances and due dates, automatic payment, credit, rewards. */
export const AccountSummaryModel = record('AccountSummaryModel', {
  profile: nested(ProfileSummary),
  payment: nested(PaymentSummary),
  autopay: nested(AutoPaySummary),
  credit: nested(CreditSummary),
  rewards: nested(RewardsTierProgress),
  numberOfAuthBuyers: integer(),
  numberOfSubAccounts: integer(),
  teaserInterestRate: orElse(text(), 'NA'),
  endDate: orElse(text(), 'NA'),
  teaserEndDate: orElse(text(), 'NA'),
  currentBTOfferInterestRate: orElse(text(), 'NA'),
  currentBTOfferInterestType: orElse(text(), 'NA'),
  rewardsCallStatus: orElse(flag(), true),
});
export type AccountSummaryModel = RecordOf<typeof AccountSummaryModel>;
