import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

/** Leads to the amounts, if the cardholder accepts the terms of payments. */
export async function startPaymentFromPromoPlans() {
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Payment Started', { loggedIn: true });
  await controllerOf(BottomBarController).selectTab('payment');
  controllerOf(AlertBannerManager).removeFirstDismissible();
}
