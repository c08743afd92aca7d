import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import type { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { controllerOf } from '@/core/scopes/useController';
import { startAutopayFlow } from '@/features/automatic-payments/startAutopayFlow';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

// The ways from the home to payments. Nobody gets there without having accepted their terms.

export async function openPaymentActivity(summary: AccountSummaryModel) {
  if (!(await controllerOf(BottomBarController).ensurePaymentTermsAccepted())) return;
  void HomeRoutes.pushPaymentActivity({ activity: { summary }, returnToTabRoot: true });
}

export async function openAutopay() {
  if (!(await controllerOf(BottomBarController).ensurePaymentTermsAccepted())) return;
  void startAutopayFlow();
  controllerOf(AlertBannerManager).removeFirstDismissible();
}
