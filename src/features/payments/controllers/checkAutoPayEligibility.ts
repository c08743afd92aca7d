import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAppErrorDialog, showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { alertTexts } from '@/content/tables/alertTexts';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { autoPayNotEligibleTexts } from '../texts/autoPayNotEligibleTexts';
import { isInBlackoutPeriod } from './isInBlackoutPeriod';

/** Why automatic payment cannot be set up now; undefined when it can, or is: who has it can change and end it any time. */
function findObstacle(): 'blackout' | 'undeliverableEmail' | 'notEligible' | undefined {
  const { value: summary, isAutoPayEnrolled } = controllerOf(AccountSummaryCache);
  const settings = controllerOf(SharedDataRepository).value?.accountSettings;
  if (isAutoPayEnrolled) return undefined;
  if (isInBlackoutPeriod()) return 'blackout';
  const isPossible =
    settings?.isAutoPayAllowed &&
    settings.getAutoPayCancelledReason.toLowerCase() !== 'drg' &&
    Boolean(summary?.autopay.dueDay);
  if (isPossible && settings.isAlertU2Status && settings.u2Status) return 'undeliverableEmail';
  return isPossible && settings.isAutoPayEnrollActionAllowed ? undefined : 'notEligible';
}

/** True for those who can set up or change automatic payment now. All others are told why not. */
export async function checkAutoPayEligibility(pageName: string): Promise<boolean> {
  let obstacle = findObstacle();
  if (obstacle && obstacle !== 'blackout') {
    // It may be over: the bank refuses another one while there is one, and that may just have ended.
    const answer = await withLoader(controllerOf(SharedDataRepository).load);
    if (!answer.isRight()) {
      showErrorDialogWithHaptics(answer.value.message, alertTexts.loginPageAlertDialogTitle);
      return false;
    }
    obstacle = findObstacle();
  }
  if (!obstacle) return true;
  if (obstacle === 'undeliverableEmail') {
    const { autopayCancelledEmailUndeliverableDesc, autopayCancelledEmailUndeliverableTitle } = brandCommonTexts;
    showAppErrorDialog(autopayCancelledEmailUndeliverableDesc, { title: autopayCancelledEmailUndeliverableTitle });
    return false;
  }
  if (obstacle === 'blackout') {
    AdobeAnalyticsServices.adobeTrackAction(pageName, 'Autopay - Blackout Period Error', { loggedIn: true });
  }
  const { autoPayNotEligibleErrorDesc, autoPayNotEligibleErrorTitle } = autoPayNotEligibleTexts;
  const { value: accountSummary } = controllerOf(AccountSummaryCache);
  showAppErrorDialog(ContentPlaceholders.fill(autoPayNotEligibleErrorDesc, { accountSummary }), {
    title: autoPayNotEligibleErrorTitle,
  });
  return false;
}
