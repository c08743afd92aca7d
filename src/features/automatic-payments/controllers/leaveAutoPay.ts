import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { AutoPayRoutes } from '@/navigation/destinations/AutoPayRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

/** Leads home, which shows what the bank has now, and leaves no page behind to which a way could lead back. */
export async function leaveAutoPay() {
  controllerOf(AlertBannerManager).removeFirstDismissible();
  void controllerOf(AccountSummaryCache).load();
  if (await controllerOf(BottomBarController).selectTab('home')) AutoPayRoutes.closeAll();
}
