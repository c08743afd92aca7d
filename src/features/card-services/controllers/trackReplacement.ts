import type { ActionDetails } from '@/analytics/ActionDetails';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import type { ReasonCode, ReplaceCardEntry } from '../data/replaceCards';
import { replaceCardTexts as texts } from '../replaceCardTexts';
import { cardTypeLabel } from './confirmCardLock';

const reasonNames: Record<ReasonCode, string> = {
  lostAndStolen: 'Lost or Stolen',
  damage: 'Damaged',
  neverArrived: 'Never Arrived',
};

export const trackReplaceCard = (action: string, details?: ActionDetails) =>
  AdobeAnalyticsServices.adobeTrackAction('Replace Card', action, { loggedIn: true, ...details });

export const trackReplacement = (action: string, card: ReplaceCardEntry, reason: ReasonCode, details?: ActionDetails) =>
  trackReplaceCard(action, {
    replaceCardReason: reasonNames[reason],
    replaceCardType: cardTypeLabel(card.primaryCardHolder),
    ...details,
  });

export function showReplaceCardFailure(message: string) {
  trackReplaceCard('', { errorMessageContent: message });
  showErrorDialogWithHaptics(message, texts.errorTitle);
}
