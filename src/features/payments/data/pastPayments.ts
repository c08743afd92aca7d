import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { listAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { bankDay } from '@/core/records/bankDay';
import { cents, type RecordOf, record, text } from '@/core/records/record';
import { compareDays } from '@/core/util/dates/compareDays';
import { EasternTime } from '@/core/util/dates/EasternTime';

/** A payment that the bank has made. */
export const PastPayment = record('PastPayment', {
  paymentDate: bankDay(),
  paymentMethod: text(),
  amount: cents(),
});
export type PastPayment = RecordOf<typeof PastPayment>;

/** How the bank marks payments that came back, whether or not that was the cardholder's fault. */
const PaymentMethodCode = { faultyPayment: '486', nonFaultPayment: '488' };

export const isReturned = ({ paymentMethod }: PastPayment) => Object.values(PaymentMethodCode).includes(paymentMethod);

async function getPastPayments() {
  const answer = await api.get('/payments/history', listAnswer(PastPayment), {
    headers: ApiUrlBuilder.buildAuthHeaderMap,
  });
  return answer.map(ofLastYear);
}

/** Those of the last twelve months, the newest first. Ones without a day stay, and come last. */
export function ofLastYear(payments: readonly PastPayment[]): readonly PastPayment[] {
  const [year, ...monthAndDay] = EasternTime.today().split('-');
  const firstDay = [Number(year) - 1, ...monthAndDay].join('-');
  const dayOf = ({ paymentDate }: PastPayment) => paymentDate ?? '';
  return payments
    .filter(payment => !payment.paymentDate || payment.paymentDate >= firstDay)
    .sort((a, b) => compareDays(dayOf(b), dayOf(a)));
}

/** What was paid, for the payment activity. */
export class PastPaymentsRepository extends Fetched<readonly PastPayment[]> {
  static readonly lifetime = 'session';

  constructor() {
    super(getPastPayments);
  }
}
