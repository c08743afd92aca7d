import { controllerOf } from '@/core/scopes/useController';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

/** Leads to the bank accounts and payments, if the cardholder accepts the terms of payments. */
export async function openPaymentInfo() {
  if (await controllerOf(BottomBarController).ensurePaymentTermsAccepted()) await PaymentRoutes.pushPaymentInfo();
}
