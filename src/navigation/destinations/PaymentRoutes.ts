import type { PromoPlan } from '@/core/models/SharedData';
import { router } from '../Router';
import type { PaymentInfoArgs } from './PaymentInfoRoutes';

export interface PaymentFlowRouteArgs<PaymentFlowArgs> {
  flow: PaymentFlowArgs;
}

export interface AutoPaySourceRouteArgs<PaymentRequest> {
  option?: 'minimumPayment' | 'myBalance' | 'other';
  amountText?: string;
  sourceText?: string;
  isUpdate?: boolean;
  /** The payment just made, whose source is taken over. */
  request?: PaymentRequest;
}

export interface PromoPlanDetailArgs {
  plan: PromoPlan;
}

export const PaymentRoutes = {
  pushPaymentInfo: (args?: PaymentInfoArgs) => router.push('/payment/payment-info', args),
  pushPaymentSource: (args: PaymentFlowRouteArgs<unknown>) => router.push('/payment/payment-source', args),
  goSpecialPaymentCalculate: (args: PaymentFlowRouteArgs<unknown>) =>
    router.go('/payment/special-payment-calculate', args),
  goPromoPlan: () => router.go('/payment/promo-plan'),
  pushPromoPlanDetails: (args: PromoPlanDetailArgs) => router.push('/payment/promo-plan/promo-plan-details', args),
  goAutoPaySource: (args: AutoPaySourceRouteArgs<unknown>) => router.go('/payment/auto-pay-source', args),
  replaceWithAutoPaySource: (args: AutoPaySourceRouteArgs<unknown>) => router.replace('/payment/auto-pay-source', args),
};
