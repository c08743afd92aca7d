import {
  calendarDate,
  dateTime,
  flag,
  integer,
  listOf,
  nested,
  optionalCents,
  type RecordOf,
  record,
  text,
} from '../records/record';
import { AccountSettings } from './AccountSettings';

export const AccountAddress = record('AccountAddress', {
  addressLine1: text(),
  addressLine2: text(),
  city: text(),
  state: text(),
  zip: text(),
  country: text(),
});
export type AccountAddress = RecordOf<typeof AccountAddress>;

const AccountPhone = record('AccountPhone', { type: text(), number: text() });

const MobileEnrollmentData = record('MobileEnrollmentData', { isMobileEnrolledFlag: flag() });

/** A part of the balance that runs under special terms until a day. */
export const PromoPlan = record('PromoPlan', {
  balanceForwardAmount: optionalCents(),
  billSequenceNumber: integer(),
  expirationDate: calendarDate(),
  originalPurchaseAmount: optionalCents(),
  originalPurchaseDate: calendarDate(),
  planAccountType: integer(),
  planDescription: text(),
  planOption: integer(),
  planType: text(),
  statementDescription: text(),
  totalAccruedInterest: optionalCents(),
});
export type PromoPlan = RecordOf<typeof PromoPlan>;

/** Who the cardholder is, how the bank reaches them, and what their account allows. */
export const SharedData = record('SharedData', {
  accountNoEndingIn: text(),
  accountSettings: nested(AccountSettings),
  accountUrlName: text(),
  address: nested(AccountAddress),
  caaStatus: integer(),
  email: text(),
  firstName: text(),
  language: text(),
  lastLoginDate: dateTime(),
  lastName: text(),
  middleInitial: text(),
  mobileEnrollmentData: nested(MobileEnrollmentData),
  phones: listOf(AccountPhone),
  privateSiteName: text(),
  promoPlans: listOf(PromoPlan),
  publicSiteName: text(),
  suffix: text(),
});
export type SharedData = RecordOf<typeof SharedData>;
