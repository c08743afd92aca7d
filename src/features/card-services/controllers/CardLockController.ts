import type { ApiFailure } from '@/core/network/ApiFailure';
import { Fetched } from '@/core/network/Fetched';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { type CardInfo, type CardLockChoice, changeCardLock, getCardControls } from '../data/cardControls';
import { ReplaceCardRepository } from '../data/replaceCards';
import { cardLockLabel } from '../texts/cardLockTexts';

/** The account's cards: home, lock page and settings all show these. */
export class CardLockController {
  static readonly lifetime = 'session';

  readonly cards = new Fetched(getCardControls);

  /** What the ways to the lock page are called. */
  get lockUnlockTitle(): string {
    return cardLockLabel((this.cards.value ?? []).map(isLocked));
  }

  /** The cardholder's own card, not one of their buyers'. */
  get isOwnCardLocked(): boolean {
    const { derivedCardLockUnlockEnabled } = LocalStorageService.readClientCapabilities();
    const own = this.cards.value?.find(({ primaryCardholder }) => primaryCardholder);
    return derivedCardLockUnlockEnabled && own !== undefined && isLocked(own);
  }

  /** Afterwards the cards are what the bank says, whether it has taken the change or not. Call it below a loader. */
  readonly change = async (card: CardInfo, lock: CardLockChoice): Promise<Either<ApiFailure, true>> => {
    const answer = await changeCardLock(card, lock);
    answer.ifRight(this.cards.show);
    // These tell which cards are locked, too.
    controllerOf(ReplaceCardRepository).drop();
    const outcome = await outcomeOf(answer, this.cards, cards => hasLock(cards, card, lock));
    return outcome.flatMap(result => (result === 'done' ? right(true) : answer.map(() => true)));
  };
}

const hasLock = (cards: readonly CardInfo[], { accountId }: CardInfo, lock: CardLockChoice) =>
  cards.some(
    ({ accountId: id, cardLockSettings }) =>
      id === accountId &&
      cardLockSettings.cardLocked === lock.cardLocked &&
      cardLockSettings.recurringChargesAllowedwhenLocked === lock.recurringChargesAllowedwhenLocked,
  );

export const isLocked = ({ cardLockSettings }: CardInfo) => cardLockSettings.cardLocked === 'locked';
