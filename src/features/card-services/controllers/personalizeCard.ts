import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { withLoader } from '@/components/loader/withLoader';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { getPersonalizationLink } from '../data/cardDesign';

const choices = { leave: 'Leave Button', stay: 'Stay on Page Button', close: 'Close Icon' };

/** Leads to the web site where the card gets its picture, if people want to leave the app for it. */
export async function personalizeCard() {
  track('Account Settings Navigation Card Design Continue Button Click');
  const answer = await withLoader(getPersonalizationLink);
  if (!answer.isRight()) {
    void HapticFeedbackHelper.play('heavy');
    return showAppErrorDialog(answer.value.message, { durationMs: 200 });
  }
  const choice = (await showPageExitDialog('redeemLeave')) ?? 'close';
  track(`Leaving App for Third Party Site ${choices[choice]}`);
  if (choice === 'leave') await ExternalLinkLauncher.openLink(answer.value);
}

const track = (action: string) => AdobeAnalyticsServices.adobeTrackAction('Card Design', action, { loggedIn: true });
