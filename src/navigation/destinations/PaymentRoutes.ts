import type { PromoPlan } from '@/core/models/SharedData';
import type { AutoPayChoice } from '@/features/automatic-payments/data/AutoPayChoice';
import type { PaymentFlowArgs } from '@/features/payments/data/oneTimePayment';
import { router } from '../Router';

export interface PaymentFlowRouteArgs {
  flow: PaymentFlowArgs;
}

export interface AutoPaySourceRouteArgs {
  choice: AutoPayChoice;
  /** Amount and account were chosen before, and are only reviewed. */
  isUpdate?: boolean;
}

export interface PromoPlanDetailArgs {
  plan: PromoPlan;
}

export const PaymentRoutes = {
  pushPaymentInfo: () => router.push('/payment/payment-info'),
  goPaymentInfo: () => router.go('/payment/payment-info'),
  pushPaymentSource: (args: PaymentFlowRouteArgs) => router.push('/payment/payment-source', args),
  goSpecialPaymentCalculate: (args: PaymentFlowRouteArgs) => router.go('/payment/special-payment-calculate', args),
  goPromoPlan: () => router.go('/payment/promo-plan'),
  pushPromoPlanDetails: (args: PromoPlanDetailArgs) => router.push('/payment/promo-plan/promo-plan-details', args),
  goAutoPaySource: (args: AutoPaySourceRouteArgs) => router.go('/payment/auto-pay-source', args),
  replaceWithAutoPaySource: (args: AutoPaySourceRouteArgs) => router.replace('/payment/auto-pay-source', args),
};
