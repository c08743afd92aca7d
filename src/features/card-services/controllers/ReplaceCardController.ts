import { makeAutoObservable } from 'mobx';
import { FormState } from '@/components/fields/FormState';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { ReplaceCardRoutes } from '@/navigation/destinations/ReplaceCardRoutes';
import { type ReasonCode, type ReplaceCardEntry, ReplaceCardRepository } from '../data/replaceCards';
import { replaceCardMainTexts as texts } from '../texts/replaceCardTexts';
import { isReplacedWithAllCards } from './replacementRules';
import { trackReplaceCard } from './trackReplaceCard';

/** Which card is to be replaced, and why. */
export class ReplaceCardController {
  readonly form = new FormState<{ cardId: string; reason?: ReasonCode }>({ cardId: '' });

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The card that the page shows: at first one that has no new one on its way, or the holder's own without a choice. */
  get selectedCard(): ReplaceCardEntry | undefined {
    const { cardReplacementDetails: cards = [] } = controllerOf(ReplaceCardRepository).value ?? {};
    const { cardId } = this.form.values;
    const isShown = (card: ReplaceCardEntry) =>
      isReplacedWithAllCards() ? card.primaryCardHolder : card.mdsAccountId === cardId;
    return cards.find(isShown) ?? cards.find(card => !card.activeReplacement) ?? cards[0];
  }

  /** What has happened to one card says nothing about another. */
  selectCard(cardId: string) {
    if (cardId !== this.selectedCard?.mdsAccountId) this.form.begin({ cardId });
  }

  /** It belongs to the card on show, also when the bank sends the cards in another order next time. */
  selectReason(reason: ReasonCode) {
    this.form.change({ reason, cardId: this.selectedCard?.mdsAccountId });
  }

  /** It may only have been mislaid: locking it would do. */
  get shouldOfferLock(): boolean {
    const { isCardTypeCoBrand, isCardUPLCC } = LocalStorageService.readClientCapabilities();
    return this.form.values.reason === 'lostAndStolen' && (isCardTypeCoBrand || isCardUPLCC);
  }

  review(card: ReplaceCardEntry) {
    const { reason } = this.form.values;
    if (!this.form.accept({ reason: reason ? '' : texts.noReason }) || !reason) return;
    trackReplaceCard('Replace Card – Selected', { card, reason });
    void ReplaceCardRoutes.pushConfirmation({ card, reason });
  }
}
