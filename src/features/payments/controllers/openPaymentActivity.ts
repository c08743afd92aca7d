import { controllerOf } from '@/core/scopes/useController';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

/** Leads from the home and its pages to what was paid and will be, if the cardholder accepts the terms of payments. */
export async function openPaymentActivity() {
  if (await controllerOf(BottomBarController).ensurePaymentTermsAccepted()) await HomeRoutes.pushPaymentActivity();
}
