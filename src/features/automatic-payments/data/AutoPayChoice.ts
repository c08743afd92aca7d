import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import type { AmountInCents } from '@/core/records/conversions';
import { controllerOf } from '@/core/scopes/useController';
import type { AutoPaymentType } from '@/features/payments/data/autoPay';

/** What goes from page to page until it is sent. */
export interface AutoPayChoice {
  type: AutoPaymentType;
  /** What people have typed; it counts for "otherAmount" only. */
  otherAmount: AmountInCents;
  /** Undefined until one is chosen, and empty where the one that paid so far is gone. */
  bankAccountId?: string;
}

/** How much the bank is told with a choice. */
export function amountOf({ type, otherAmount }: AutoPayChoice): AmountInCents {
  const { minimumDueAmount, outstandingBalance } = controllerOf(AccountSummaryCache).value?.payment ?? {};
  // The bank wants the current balance with the statement balance, too.
  const amounts = { minimumPayment: minimumDueAmount, statementBalance: outstandingBalance, otherAmount };
  return amounts[type] ?? 0;
}
