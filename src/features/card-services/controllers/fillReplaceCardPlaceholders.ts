import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { authBuyerCount, isReplacedWithAllCards } from './replacementRules';

/** Fills in what the HTML texts about new cards leave open: days, buyers, and the endings of words that count them. */
export function fillReplaceCardPlaceholders(html: string): string {
  const accountSettings = controllerOf(SharedDataRepository).value?.accountSettings;
  const buyers = authBuyerCount();
  return fillText(ContentPlaceholders.fill(html, { accountSettings }), {
    cardsOrCard: (accountSettings?.activeCardReplacementCount ?? 0) > 1 ? 's' : '',
    is_plural: isReplacedWithAllCards() && buyers > 1 ? 's' : '',
    auth_buyer_count: buyers,
  });
}
