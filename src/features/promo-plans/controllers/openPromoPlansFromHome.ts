import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';

/** The way to the promotional plans from the home and from the menus. */
export function openPromoPlansFromHome() {
  const action = 'Homepage Promotional Plans Section Review Promotional Plans Link';
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', action, { loggedIn: true });
  controllerOf(AlertBannerManager).removeFirstDismissible();
  void HomeRoutes.pushPromoPlans();
}
