import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import type { ReasonCode, ReplaceCardEntry, ReplaceTrackerSteps } from '../data/replaceCards';
import { trackerStepTexts } from '../texts/replaceCardTexts';
import { cardTypeLabel } from './confirmCardLock';

const reasonNames: Record<ReasonCode, string> = {
  lostAndStolen: 'Lost or Stolen',
  damage: 'Damaged',
  neverArrived: 'Never Arrived',
};

interface Replacement {
  card: ReplaceCardEntry;
  reason?: ReasonCode;
  /** How far the new card has come. */
  step?: ReplaceTrackerSteps;
}

export const trackReplaceCard = (action: string, { card, reason, step }: Partial<Replacement> = {}) =>
  AdobeAnalyticsServices.adobeTrackAction('Replace Card', action, {
    loggedIn: true,
    replaceCardReason: reason && reasonNames[reason],
    replaceCardType: card && cardTypeLabel(card.primaryCardHolder),
    replaceCardStatus: step && trackerStepTexts[step],
  });
