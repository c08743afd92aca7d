import { CrashLog } from '@/core/crash/CrashLog';
import { environmentConfiguration } from '@/core/environment/environmentConfiguration';
import hosts from '@/core/environment/hosts.json';
import { RewardsProgramType } from '@/core/models/ClientCapabilities';
import type { JsonObject } from '@/core/records/json';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { currentAccount } from './knownUser';

let stopListening = () => {};

/** The feedback survey. The native side draws it and decides when a rating is due. */
export const FeedbackSurveyBridge = {
  /** Something that is worth a rating has been completed, such as "billPayCompleteAction". */
  showRating: (actionName: string) => void showRating({ actionName }),

  /** Screens use `useSurveyScreen`. */
  sendSurveyScreenName(pageName: string) {
    void CrashLog.log(`Send screen name to Medallia ${pageName}`);
    const client = LocalStorageService.readClientCapabilities();
    void showRating({
      actionName: 'Feedback',
      pageName,
      accountID: currentAccount().value?.accountUrlName ?? '',
      brandName: client.clientName,
      division: client.clientDivision,
      enrolledPaperless: client.enablePaperlessStatements,
      enrolledAutopay: client.isAutoPayEnabled,
      eligibleCreditLimit: client.isCreditLimitUpdateAllowed,
      authBuyerEnabled: client.isAuthBuyerAllowed,
      rewardsProgramType: RewardsProgramType[client.rewardsInfoRewardProgramType[0] ?? 'none'],
      rewardsEnabled: client.isRewardsEnabled,
      cardType: client.cardType,
    });
  },

  /** Opens the survey; `onReply` gets what it answers unless all went well. A failure to open rejects. */
  async showSurvey(onReply: (reply: JsonObject) => void) {
    stopListening();
    stopListening = AppNativeChannel.onSurveyReply(reply => {
      if (!('medalliaSurveyResponseSuccess' in reply)) onReply(reply);
    });
    await AppNativeChannel.showSurvey(environmentConfiguration().androidSurveyFormId || hosts.surveyForms.android);
  },
};

async function showRating(request: JsonObject) {
  void CrashLog.log(`show Medallia rating for ${request.actionName}`);
  try {
    const reply = await AppNativeChannel.showRating({ ...request, isProd: true });
    void CrashLog.log(`Response from Channel ${reply}`);
  } catch (error) {
    void CrashLog.recordError('The survey could not be told about a page or action', error);
  }
}
