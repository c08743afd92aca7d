import { makeAutoObservable, when } from 'mobx';
import { FormState } from '@/components/fields/FormState';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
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
    const cards = () => controllerOf(ReplaceCardRepository).value?.cardReplacementDetails ?? [];
    when(
      () => cards().length > 0,
      () => this.form.begin({ cardId: firstChoice(cards()).mdsAccountId }),
      { signal: session.scope.signal },
    );
  }

  /** The card that the page shows. Undefined when it is gone: its reason is none to replace another one. */
  get selectedCard(): ReplaceCardEntry | undefined {
    const { cardReplacementDetails: cards = [] } = controllerOf(ReplaceCardRepository).value ?? {};
    return cards.find(({ mdsAccountId }) => mdsAccountId === this.form.values.cardId);
  }

  /** What has happened to one card says nothing about another. */
  selectCard(cardId: string) {
    if (cardId !== this.selectedCard?.mdsAccountId) this.form.begin({ cardId });
  }

  selectReason(reason: ReasonCode) {
    this.form.change({ reason });
  }

  /** It may only have been mislaid: locking it would do. */
  get shouldOfferLock(): boolean {
    const { isCardTypeCoBrand, isCardUPLCC } = LocalStorageService.readClientCapabilities();
    return this.form.values.reason === 'lostAndStolen' && (isCardTypeCoBrand || isCardUPLCC);
  }

  review(card: ReplaceCardEntry) {
    const { reason } = this.form.values;
    if (!this.form.accept({ reason: reason ? undefined : texts.noReason }) || !reason) return;
    trackReplaceCard('Replace Card – Selected', { card, reason });
    void ReplaceCardRoutes.pushConfirmation({ card, reason });
  }
}

/** A card that has no new one on its way, or the holder's own where all are replaced together. */
function firstChoice(cards: readonly ReplaceCardEntry[]): ReplaceCardEntry {
  const isWanted = (card: ReplaceCardEntry) =>
    isReplacedWithAllCards() ? card.primaryCardHolder : !card.activeReplacement;
  return cards.find(isWanted) ?? cards[0];
}
