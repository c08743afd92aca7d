import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { AutoPayRoutes } from '@/navigation/destinations/AutoPayRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

/** Leads home, and leaves no page of this flow behind to which a way could lead back. */
export async function leaveAutoPay() {
  controllerOf(AlertBannerManager).removeFirstDismissible();
  if (await controllerOf(BottomBarController).selectTab('home')) AutoPayRoutes.closeAll();
}
