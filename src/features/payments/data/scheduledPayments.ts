import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { listAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { calendarDate, flag, memberOf, optionalCents, type RecordOf, record, text } from '@/core/records/record';

const SpecialPaymentCode = { saveOnInterestPayment: 'G', empty: '' } as const;

/** A payment that the bank will make. */
export const ScheduledPayment = record('ScheduledPayment', {
  tranId: text(),
  /** "Scheduled" or "Processing"; autopay's own entry has "ENROLLED". */
  tranStatus: text(),
  tranDate: calendarDate(),
  amount: optionalCents(),
  editable: flag(),
  accountId: text(),
  accountName: text(),
  accountEndingIn: text(),
  accountStatus: text(),
  kind: memberOf<keyof typeof SpecialPaymentCode>(SpecialPaymentCode, 'empty', 'specialPaymentType'),
});
export type ScheduledPayment = RecordOf<typeof ScheduledPayment>;

const getScheduledPayments = () =>
  PerformanceMonitor.timeAction('Get Schedule Payment', () =>
    api.get('/payments/scheduled', listAnswer(ScheduledPayment), { headers: ApiUrlBuilder.buildAuthHeaderMap }),
  );

/** The payments to come, for home, payments and their activity. Whoever changes one drops the list. */
export class SchedulePaymentRepository extends Fetched<readonly ScheduledPayment[]> {
  static readonly lifetime = 'session';

  constructor() {
    super(getScheduledPayments);
  }

  /** Those that are still to be paid, the next one first. Autopay's own entry is none of them. */
  get upcoming(): readonly ScheduledPayment[] {
    const isUpcoming = ({ tranStatus }: ScheduledPayment) => ['Scheduled', 'Processing'].includes(tranStatus);
    const dayOf = ({ tranDate }: ScheduledPayment) => tranDate ?? '';
    return (this.value ?? []).filter(isUpcoming).sort((a, b) => dayOf(a).localeCompare(dayOf(b)));
  }
}
