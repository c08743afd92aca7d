import { type RecordOf, raw, record } from '../records/record';
import { AccountSettings } from './AccountSettings';

const missingInPayments: (keyof AccountSettings)[] = [
  'activeCardReplacementCount',
  'displayBalanceTransferOffers',
  'displayEecaNag',
  'eecaEnrollmentStatus',
  'isAlertAccountCompromised',
  'isAlertMailSystemError',
  'isAlertMailReturned',
  'isAlertHardshipEligible',
  'isBalanceTransferEnabled',
  'isCardReplacementAllowed',
  'isDirectDepositEligible',
  'isRestrictedForDD',
  'isStatusCodeA51',
  'isUserVIP1',
  'isBPATermsAgreed',
  'submittedBalanceTransferCount',
  'isProductTradeInProgress',
  'isJointCustomer',
];

const names = (Object.keys(AccountSettings.empty) as (keyof AccountSettings)[]).filter(
  name => !missingInPayments.includes(name),
);

/** The account's settings as answers about payments carry them: every value as it came, null where there is none. */
export const PaymentAccountSettings = record(
  'PaymentAccountSettings',
  Object.fromEntries(names.map(name => [name, raw(name === 'cardImage' ? 'card-image' : name)])),
);
export type PaymentAccountSettings = RecordOf<typeof PaymentAccountSettings>;
