import { makeAutoObservable, observableShallow } from 'mobx';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { SchedulePaymentRepository } from '../data/scheduledPayments';

/** What was arranged since the sign-in. The balance knows nothing of it yet, and the home says so. */
export class NewPayments {
  static readonly lifetime = 'session';

  /** Without those that were only changed. */
  paymentCount = 0;
  private hasNewAutoPay = false;
  private ids: string[] = [];

  constructor() {
    makeAutoObservable<NewPayments, 'ids'>(this, { ids: observableShallow }, { autoBind: true });
  }

  /** For a payment that the bank has just scheduled or changed. */
  addPayment(tranId: string, isChange = false) {
    this.ids.push(tranId);
    if (!isChange) this.paymentCount += 1;
  }

  /** For automatic payment that was just set up or changed. */
  addAutoPay() {
    this.hasNewAutoPay = true;
  }

  /** Whatever was cancelled or paid since then counts no more. */
  get hasAny(): boolean {
    if (this.hasNewAutoPay && controllerOf(AccountSummaryCache).isAutoPayEnrolled) return true;
    return controllerOf(SchedulePaymentRepository).upcoming.some(({ tranId }) => this.ids.includes(tranId));
  }
}
