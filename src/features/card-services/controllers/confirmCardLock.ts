import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import { capitalize } from '@/core/util/formatting/contacts';
import { escapeHtml } from '@/core/util/formatting/html';
import { ReplaceCardRoutes } from '@/navigation/destinations/ReplaceCardRoutes';
import { showCardLocked } from '../components/showCardLocked';
import type { CardInfo } from '../data/cardControls';
import { isLocked } from './CardLockController';

/** Says whose card has just been locked or unlocked. */
export function confirmCardLock(card: CardInfo) {
  const { primaryCardholder: isOwn, firstName } = card;
  const whose = isOwn || !firstName ? 'Your' : `${capitalize(firstName)}'s`;
  AdobeAnalyticsServices.adobeTrackAction(
    ReplaceCardRoutes.isReplacing() ? 'Replace Card' : 'Lock & Unlock Cards',
    isLocked(card) ? 'Lock My Card' : 'Unlock My Card',
    { loggedIn: true, cardLockUnlockCardType: cardTypeLabel(isOwn) },
  );
  const banners = controllerOf(AlertBannerManager);
  // One may still say that this card is unlocked.
  banners.removeInfoAlertsIfFirstDismissible();
  if (isLocked(card)) return void showCardLocked(`${whose} card is locked`, isOwn);
  banners.addAlert({
    alertTitle: escapeHtml(`${whose} card is unlocked`),
    content: `${isOwn ? 'You can use your' : 'They can use their'} card as usual now.`,
  });
}

/** How analytics tells the holder's own card from those of their authorized buyers. */
export const cardTypeLabel = (isOwn: boolean) => (isOwn ? 'Primary Card' : 'Auth Buyer Card');
