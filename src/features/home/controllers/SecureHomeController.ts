import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { Fetched } from '@/core/network/Fetched';
import { controllerOf } from '@/core/scopes/useController';
import { CardLockController } from '@/features/card-services/controllers/CardLockController';
import { SchedulePaymentRepository } from '@/features/payments/data/scheduledPayments';

/**
 * Asks the bank for all that the home shows. It keeps nothing of it: every figure has one place, so that whatever
 * changes there shows here, too.
 */
export class SecureHomeController {
  static readonly lifetime = 'session';

  /** At each entry: asks for what nobody has asked for yet. */
  load() {
    for (const part of this.parts) void part.get();
  }

  /** Asks for everything anew. */
  readonly refresh = () => Promise.all(this.parts.map(part => part.load()));

  private get parts(): Fetched<unknown>[] {
    return [
      controllerOf(SharedDataRepository),
      controllerOf(AccountSummaryCache),
      controllerOf(SchedulePaymentRepository),
      controllerOf(CardLockController).cards,
    ];
  }
}
