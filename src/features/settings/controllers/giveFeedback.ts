/*
 * Starts the feedback survey when there is a network, and shows the same error dialog whether the
 * survey fails to open or reports an error afterwards.
 */
import { FeedbackSurveyBridge } from '@/analytics/FeedbackSurveyBridge';
import { refuseWithoutNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { CrashLog } from '@/core/crash/CrashLog';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { settingsMenuTexts } from '../texts/settingsMenuTexts';

/** Opens the survey in which people tell what they think of the app. */
export async function giveFeedback() {
  if (await refuseWithoutNetwork()) return;
  FeedbackSurveyBridge.sendSurveyScreenName('Feedback');
  try {
    // The reply can arrive after this call has been awaited, where the catch below no longer
    // reaches, so the callback has to show the failure itself.
    await FeedbackSurveyBridge.showSurvey(reply => {
      if ('error' in reply) showFailure();
      // Not what people wrote.
      else void CrashLog.log(`The survey has replied: ${Object.keys(reply).join(', ')}`);
    });
  } catch (error) {
    void CrashLog.recordError('The survey did not open', error);
    showFailure();
  }
}

const showFailure = () => showAppErrorDialog(technicalGlitch, { title: settingsMenuTexts.alert });
