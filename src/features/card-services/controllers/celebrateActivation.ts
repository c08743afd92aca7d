import { FeedbackSurveyBridge } from '@/analytics/FeedbackSurveyBridge';
import { type CardActivated, showCardActivated } from '../components/showCardActivated';
import type { ActivationPlace } from './activationPlaces';

/** Says which card is ready, and takes the main way on when that is chosen. The other answers are the page's. */
export async function celebrateActivation(
  place: ActivationPlace,
  { hasOnlineAccess, ...news }: Omit<CardActivated, 'wayOn'> & { hasOnlineAccess: boolean },
) {
  const wayOn = place.wayOn(hasOnlineAccess);
  FeedbackSurveyBridge.sendSurveyScreenName(place.successScreen);
  const choice = await showCardActivated({ ...news, wayOn });
  if (choice === 'goOn') await wayOn.go();
  return choice;
}
