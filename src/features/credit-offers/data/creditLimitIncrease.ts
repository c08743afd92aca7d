import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import { flag, optionalCents, type RecordOf, record, text } from '@/core/records/record';

/** What the bank says to somebody who asks for more credit. */
export const CreditLimitIncreaseResponse = record('CreditLimitIncreaseResponse', {
  availableCreditLimit: optionalCents(),
  creditLimit: optionalCents(),
  /** The bank has a request of this account that it has not decided yet. */
  cliRequested: flag(),
  /** "A" is approved, "D" has to be reviewed. */
  cliRequestStatus: text(),
});
export type CreditLimitIncreaseResponse = RecordOf<typeof CreditLimitIncreaseResponse>;

/** The income of a year, in whole dollars. */
export const sendIncreaseRequest = (income: number) =>
  PerformanceMonitor.timeAction('Credit Limit Increase', () =>
    api.post('/account/credit-limit/increase-request', addEventData({ income }), CreditLimitIncreaseResponse),
  );
