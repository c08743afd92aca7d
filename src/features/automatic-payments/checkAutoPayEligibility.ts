import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { autoPayNotEligibleTexts } from './autoPayTexts';
import { isInBlackoutPeriod } from './isInBlackoutPeriod';

/** True for those who can set up or change automatic payment now. All others are told why not. */
export function checkAutoPayEligibility(pageName: string): boolean {
  const { value: summary, isAutopayEnrolled } = controllerOf(AccountSummaryCache);
  const settings = controllerOf(SharedDataRepository).value?.accountSettings;
  // Who is enrolled can change it all the time.
  const isBlackout = !isAutopayEnrolled && isInBlackoutPeriod();
  if (isBlackout) {
    AdobeAnalyticsServices.adobeTrackAction(pageName, 'Autopay - Blackout Period Error', { loggedIn: true });
  }
  const isPossible =
    settings?.isAutoPayAllowed &&
    settings.getAutoPayCancelledReason.toLowerCase() !== 'drg' &&
    Boolean(summary?.autopay.dueDay);

  if (!isBlackout && isPossible && settings.isAlertU2Status && settings.u2Status) {
    const { autopayCancelledEmailUndeliverableDesc, autopayCancelledEmailUndeliverableTitle } = brandCommonTexts;
    showAppErrorDialog(autopayCancelledEmailUndeliverableDesc, { title: autopayCancelledEmailUndeliverableTitle });
    return false;
  }
  if (!isBlackout && isPossible && (isAutopayEnrolled || settings.isAutoPayEnrollActionAllowed)) return true;
  const { autoPayNotEligibleErrorDesc, autoPayNotEligibleErrorTitle } = autoPayNotEligibleTexts;
  showAppErrorDialog(ContentPlaceholders.fill(autoPayNotEligibleErrorDesc, { accountSummary: summary }), {
    title: autoPayNotEligibleErrorTitle,
  });
  return false;
}
