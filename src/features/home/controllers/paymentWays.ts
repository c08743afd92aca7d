import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { startAutopayFlow } from '@/features/automatic-payments/startAutopayFlow';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

// The ways from the home to payments. Nobody gets there without having accepted their terms.

export async function openPaymentActivity() {
  if (await controllerOf(BottomBarController).ensurePaymentTermsAccepted()) void HomeRoutes.pushPaymentActivity();
}

export async function openAutopay() {
  if (!(await controllerOf(BottomBarController).ensurePaymentTermsAccepted())) return;
  void startAutopayFlow('Secure Home');
  controllerOf(AlertBannerManager).removeFirstDismissible();
}
