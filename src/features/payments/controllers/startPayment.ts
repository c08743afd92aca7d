import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

/** Leads from the home and its pages to the amounts, if the cardholder accepts the terms of payments. */
export async function startPayment() {
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Payment Started', { loggedIn: true });
  // Above the amounts another one may be the first, which nobody has read.
  controllerOf(AlertBannerManager).removeFirstDismissible();
  // It asks for the terms by itself.
  await controllerOf(BottomBarController).selectTab('payment');
}
