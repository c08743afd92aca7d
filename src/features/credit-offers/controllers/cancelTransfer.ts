import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { router } from '@/navigation/Router';
import { cancelTexts as texts } from '../texts/transferStepTexts';

const actions = {
  cancel: 'Balance Transfer Cancel Dialog yes, Cancel Transfer',
  continue: 'Balance Transfer Cancel Dialog. no, Continue Transfer',
};

/** Leaves the transfer, and all that was entered for it, if that is meant. */
export async function cancelTransfer(pageName: string) {
  const track = (action: string) => AdobeAnalyticsServices.adobeTrackAction(pageName, action, { loggedIn: true });
  track('Balance Transfer Cancel Transfer');
  const answer = await showAlertCard<'cancel' | 'continue' | 'close'>({
    type: 'bottomSheet',
    title: texts.title,
    message: texts.message,
    buttons: [
      { answer: 'cancel', label: texts.cancel, spoken: texts.spokenCancel, testID: 'alertDialogPrimaryButton' },
      { answer: 'continue', label: texts.continue, look: 'link' },
    ],
    closeAnswer: 'close',
    closeTestID: 'commonAlertClose',
  });
  if (answer === 'cancel' || answer === 'continue') track(actions[answer]);
  if (answer === 'cancel') router.pop();
}
