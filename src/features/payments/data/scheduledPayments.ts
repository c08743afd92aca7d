import { when } from 'mobx';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { ApiFailure } from '@/core/network/ApiFailure';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { confirmedBy, listAnswer } from '@/core/network/answers';
import { api, apiPath } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { outcomeOf } from '@/core/network/outcomeOf';
import { calendarDate, flag, memberOf, optionalCents, type RecordOf, record, text } from '@/core/records/record';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { compareDays } from '@/core/util/dates/compareDays';
import { paymentActivityTexts as texts } from '../texts/paymentActivityTexts';
import { autoPaymentType } from './autoPay';
import { recallUnclearPayment } from './unclearPayment';

const SpecialPaymentCode = { saveOnInterestPayment: 'G', empty: '' } as const;

/** A payment that the bank will make: one that was scheduled, or the next one of autopay. */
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
  isAutoPay: flag('isAutopay'),
  /** What autopay pays, where that is no fixed amount. */
  paymentType: autoPaymentType(),
});
export type ScheduledPayment = RecordOf<typeof ScheduledPayment>;

const getScheduledPayments = () =>
  PerformanceMonitor.timeAction('Get Schedule Payment', () =>
    api.get('/payments/scheduled', listAnswer(ScheduledPayment), { headers: ApiUrlBuilder.buildAuthHeaderMap }),
  );

/** The payments to come, for home, payments and their activity. Whoever changes one drops the list. */
export class SchedulePaymentRepository extends Fetched<readonly ScheduledPayment[]> {
  static readonly lifetime = 'session';
  /** Not yet when the phone was too slow to tell. */
  private isDoubtRecalled = false;

  constructor() {
    super(getScheduledPayments);
    const isAccountKnown = () => controllerOf(SharedDataRepository).value !== undefined;
    when(isAccountKnown, () => void this.recallDoubt(), { signal: session.scope.signal });
  }

  /** Only what the bank no longer has was deleted. Call it below a loader; the list is that of afterwards. */
  async deleteScheduledPayment(id: string): Promise<Either<ApiFailure, boolean>> {
    const answer = await PerformanceMonitor.timeAction('Delete Scheduled Payment', () =>
      api.delete(apiPath`/payments/scheduled/${id}`, confirmedBy('bankAccounts', 'accountSettings')),
    );
    const isGone = (payments: readonly ScheduledPayment[]) => payments.every(({ tranId }) => tranId !== id);
    const outcome = await outcomeOf(answer, this, isGone, [controllerOf(AccountSummaryCache)]);
    if (!outcome.isRight()) return left(outcome.value);
    if (outcome.value === 'unknown') return left(new ApiFailure(texts.paymentDeleteUnknownText));
    this.drop();
    await this.get();
    return right(true);
  }

  /** An earlier session may have left a payment of which nobody knows. Call it again before the next one is sent. */
  readonly recallDoubt = async () => {
    if (this.isDoubtRecalled) return;
    const durationMs = await recallUnclearPayment();
    if (durationMs === undefined || this.isDoubtRecalled) return;
    this.isDoubtRecalled = true;
    if (durationMs > 0) void this.unclear.stayInDoubt('payment', durationMs);
  };

  /** Those that are still to be paid, the next one first. Autopay's own entry is none of them. */
  get upcoming(): readonly ScheduledPayment[] {
    const isUpcoming = ({ tranStatus }: ScheduledPayment) => ['Scheduled', 'Processing'].includes(tranStatus);
    const dayOf = ({ tranDate }: ScheduledPayment) => tranDate ?? '';
    return (this.value ?? []).filter(isUpcoming).sort((a, b) => compareDays(dayOf(a), dayOf(b)));
  }
}
