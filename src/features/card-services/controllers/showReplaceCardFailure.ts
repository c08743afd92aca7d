import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { replaceCardTexts as texts } from '../texts/replaceCardTexts';

export function showReplaceCardFailure(errorMessageContent: string) {
  AdobeAnalyticsServices.adobeTrackAction('Replace Card', '', { loggedIn: true, errorMessageContent });
  showErrorDialogWithHaptics(errorMessageContent, texts.errorTitle);
}
