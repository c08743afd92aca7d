import type { BankAccountModel } from '@/features/payments/data/bankAccounts';
import type { PaymentConfirmationDetails } from '@/features/payments/data/oneTimePayment';
import type { PastPayment } from '@/features/payments/data/pastPayments';
import type { EligibleCycle } from '@/features/payments/data/paymentDueDay';
import type { ScheduledPayment } from '@/features/payments/data/scheduledPayments';
import { router } from '../Router';

export interface PaymentActivityDetailsArgs {
  scheduledPayment: ScheduledPayment;
}

export interface PastPaymentArgs {
  payment: PastPayment;
}

export interface PaymentDueDateArgs {
  /** Those that the bank offers. */
  cycles: readonly EligibleCycle[];
}

/** The account to edit; none adds a new one. */
export type AddPaymentSourceArgs = { source: BankAccountModel } | undefined;

export interface PaymentStepThreeArgs {
  payment: PaymentConfirmationDetails;
}

const path = '/payment/payment-info';

/** Pages that close with true have changed something. */
export const PaymentInfoRoutes = {
  pushPaymentActivity: () => router.push(`${path}/payment-activity`),
  pushPaymentActivityDetails: (args: PaymentActivityDetailsArgs) =>
    router.push(`${path}/payment-activity/payment-activity-details`, args),
  pushPastPaymentDetails: (args: PastPaymentArgs) => router.push(`${path}/payment-activity/past-payment-details`, args),
  pushAddPaymentSource: (args?: AddPaymentSourceArgs) => router.push<boolean>(`${path}/add-payment-source`, args),
  pushPaymentDueDate: (args: PaymentDueDateArgs) => router.push<boolean>(`${path}/payment-due-date`, args),
  /** The filled form must not lie below: it would be one tap from a second payment. */
  replaceWithOneTimePaymentStepThree: (args: PaymentStepThreeArgs) =>
    router.replace(`${path}/one-time-payment-step-three`, args),
};
