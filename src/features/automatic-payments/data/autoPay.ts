import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { calendarDate, memberOf, optionalCents, type RecordOf, record, text } from '@/core/records/record';

/** What an automatic payment pays, and how the bank calls that. */
export const AutoPaymentType = { minimumPayment: 'MIN', statementBalance: 'BAL', otherAmount: 'FIX' } as const;
export type AutoPaymentType = keyof typeof AutoPaymentType;

/** The automatic payment as the bank has it. */
export const AutoPayDetails = record('AutoPayDetails', {
  paymentType: memberOf<AutoPaymentType>(AutoPaymentType, 'otherAmount'),
  paymentAmount: optionalCents(),
  nextDueDate: calendarDate(),
  status: text(),
  accountEndingIn: text(),
  accountName: text(),
});
export type AutoPayDetails = RecordOf<typeof AutoPayDetails>;

const getAutoPay = () =>
  PerformanceMonitor.timeAction('Get Auto Pay', () => api.get('/payments/recurring', AutoPayDetails));

/** What pays the bill each month by itself. Whoever changes it drops this. */
export class AutoPayRepository extends Fetched<AutoPayDetails> {
  static readonly lifetime = 'session';

  constructor() {
    super(getAutoPay);
  }
}
