import { when } from 'mobx';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { withLoader } from '@/components/loader/withLoader';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { ReplaceCardRoutes } from '@/navigation/destinations/ReplaceCardRoutes';
import { router } from '@/navigation/Router';
import { cardsOnTheWay, ReplaceCardRepository } from '../data/replaceCards';
import { notReplaceableTexts as texts } from '../texts/replaceCardTexts';
import { isReplacementBlocked } from './replacementRules';
import { showReplaceCardFailure } from './showReplaceCardFailure';

/** Leads to the new cards that are on their way, or else to where one is ordered. */
export async function openReplaceCard() {
  if (!LocalStorageService.readClientCapabilities().enableReplaceCard)
    return tell(texts.writeToUsTitle, texts.writeToUs);
  const answer = await withLoader(controllerOf(ReplaceCardRepository).load);
  if (!answer.isRight()) return showReplaceCardFailure(answer.value.message);
  const { length } = cardsOnTheWay(answer.value);
  if (length === 0) return orderCard();
  await (length === 1 ? ReplaceCardRoutes.pushTrackDetails() : ReplaceCardRoutes.pushMultiTracker());
}

/** Leads to where a new card is ordered, also while others are on their way. */
export async function replaceAnotherCard() {
  const answer = await withLoader(controllerOf(ReplaceCardRepository).load);
  return answer.isRight() ? orderCard() : showReplaceCardFailure(answer.value.message);
}

const orderCard = () => (isReplacementBlocked() ? tell(texts.callUsTitle, texts.callUs) : ReplaceCardRoutes.pushMain());

const alertId = 'replace-card-eligible-alert';

/** In a banner that goes with the next page. */
function tell(alertTitle: string, html: string) {
  const banners = controllerOf(AlertBannerManager);
  banners.addAlert({ alertId, alertType: 'importantAlert', alertTitle, content: ContentPlaceholders.fill(html) });
  const { location } = router;
  when(
    () => router.location !== location,
    () => banners.removeAlertsById(alertId),
    { signal: session.scope.signal },
  );
}
