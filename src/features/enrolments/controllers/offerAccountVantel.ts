import { AccountVantelType } from '@/core/models/ClientCapabilities';
import { flag, membersOf, type RecordOf, record, text } from '@/core/records/record';

/** Whether payment protection may be offered to somebody who is not signed in. */
export const AccountVantelEligibility = record('AccountVantelEligibility', {
  accountVantelEligible: flag(),
  privateSiteName: text(),
  accountVantelType: membersOf(AccountVantelType, 'none'),
});
export type AccountVantelEligibility = RecordOf<typeof AccountVantelEligibility>;

interface AccountVantelOffer {
  eligibility: AccountVantelEligibility;
  reason: 'register';
  /** Ties the enrolment to the account that was found. */
  aluToken: string;
}

/** Offers payment protection before sign-in; true when somebody enrols. So far the app finds nobody eligible. */
export const offerAccountVantel = async (_offer: AccountVantelOffer) => false;
