import { FeedbackSurveyBridge } from '@/analytics/FeedbackSurveyBridge';
import { type CardActivated, showCardActivated } from '../components/showCardActivated';
import type { ActivationPlace } from './activationPlaces';

interface ActivationNews extends Omit<CardActivated, 'wayOn' | 'anotherCard'> {
  hasOnlineAccess: boolean;
  canActivateAnother: boolean;
}

/** Says which card is ready, and takes the main way on when that is chosen. The other answers are the page's. */
export async function celebrateActivation(
  place: ActivationPlace,
  { hasOnlineAccess, canActivateAnother, ...news }: ActivationNews,
) {
  const wayOn = place.wayOn(hasOnlineAccess);
  const anotherCard = canActivateAnother ? place.anotherCard() : undefined;
  FeedbackSurveyBridge.sendSurveyScreenName(place.successScreen);
  const choice = await showCardActivated({ ...news, wayOn, anotherCard });
  if (choice === 'goOn') await wayOn.go();
  return choice;
}
