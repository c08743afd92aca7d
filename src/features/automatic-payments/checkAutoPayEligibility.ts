import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { autoPayNotEligibleTexts } from './autoPayTexts';

/** True for those who can set up automatic payment now. All others are told why not. */
export function checkAutoPayEligibility(pageName: string): boolean {
  const { value: summary } = controllerOf(AccountSummaryCache);
  const settings = controllerOf(SharedDataRepository).value?.accountSettings;
  const isBlackout = summary !== undefined && isInBlackoutPeriod(summary);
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
  if (!isBlackout && isPossible && settings.isAutoPayEnrollActionAllowed) return true;
  const { autoPayNotEligibleErrorDesc, autoPayNotEligibleErrorTitle } = autoPayNotEligibleTexts;
  showAppErrorDialog(ContentPlaceholders.fill(autoPayNotEligibleErrorDesc, { accountSummary: summary }), {
    title: autoPayNotEligibleErrorTitle,
  });
  return false;
}

/** Between the day of the next payment and the next bill the bank takes no changes, except from who is enrolled. */
function isInBlackoutPeriod({ autopay, payment }: AccountSummaryModel): boolean {
  const { nextDueDate } = autopay;
  const { nextCycleDate } = payment;
  if (controllerOf(AccountSummaryCache).isAutopayEnrolled || !nextDueDate || !nextCycleDate) return false;
  const { paymentCutOffHour: hour, paymentCutOffMinutes: minutes } = LocalStorageService.readClientCapabilities();
  const now = EasternTime.now();
  return (
    now >= EasternTime.atTimeOnDate(nextDueDate, hour, minutes) &&
    now <= EasternTime.atTimeOnDate(nextCycleDate, hour + 1, minutes)
  );
}
