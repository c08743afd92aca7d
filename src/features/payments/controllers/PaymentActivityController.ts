import { makeAutoObservable } from 'mobx';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import type { Fetched } from '@/core/network/Fetched';
import { controllerOf } from '@/core/scopes/useController';
import { compareDays } from '@/core/util/dates/compareDays';
import { AutoPayRepository } from '../data/autoPay';
import { type PastPayment, PastPaymentsRepository } from '../data/pastPayments';
import { ScheduledPayment, SchedulePaymentRepository } from '../data/scheduledPayments';

/** What the payment activity lists. The chosen tab stays for the next visit. */
export class PaymentActivityController {
  static readonly lifetime = 'session';

  tab: 'scheduled' | 'past' = 'scheduled';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  showTab(tab: 'scheduled' | 'past') {
    this.tab = tab;
  }

  /** None while a part of them is still to come, or the others would move under people's fingers. */
  get payments(): readonly (ScheduledPayment | PastPayment)[] {
    if (this.awaited && this.awaited.status !== 'failed') return [];
    return this.tab === 'past' ? (controllerOf(PastPaymentsRepository).value ?? []) : this.planned;
  }

  /** What the list lacks, because the bank still works on it or has failed. */
  get awaited(): Fetched<unknown> | undefined {
    const scheduled = [controllerOf(SchedulePaymentRepository), controllerOf(AccountSummaryCache), ...this.autoPay];
    const parts: Fetched<unknown>[] = this.tab === 'past' ? [controllerOf(PastPaymentsRepository)] : scheduled;
    return parts.find(({ value }) => value === undefined);
  }

  /** Something that was planned or taken back is not certain yet. */
  get isInDoubt(): boolean {
    const parts: Fetched<unknown>[] = [controllerOf(SchedulePaymentRepository), controllerOf(AutoPayRepository)];
    return this.tab === 'scheduled' && parts.some(({ isInDoubt }) => isInDoubt);
  }

  async load() {
    const parts = [controllerOf(SchedulePaymentRepository), controllerOf(PastPaymentsRepository), ...this.autoPay];
    await PerformanceMonitor.timeAction('Payment Activity', () => Promise.all(parts.map(({ refresh }) => refresh())));
  }

  private get autoPay() {
    return controllerOf(AccountSummaryCache).isAutoPayEnrolled ? [controllerOf(AutoPayRepository)] : [];
  }

  /** With autopay's next payment among them the latest is the first; else they are in the bank's order. */
  private get planned(): readonly ScheduledPayment[] {
    const scheduled = controllerOf(SchedulePaymentRepository).value ?? [];
    const autoPay = this.autoPay[0]?.value;
    if (autoPay?.status !== 'ENROLLED') return scheduled;
    const { paymentAmount: amount, nextDueDate: tranDate, status: tranStatus, ...others } = autoPay;
    const next = { ...ScheduledPayment.empty, ...others, amount, tranDate, tranStatus, isAutoPay: true };
    const dayOf = ({ tranDate }: ScheduledPayment) => tranDate ?? '';
    return [...scheduled, next].sort((a, b) => compareDays(dayOf(b), dayOf(a)));
  }
}
