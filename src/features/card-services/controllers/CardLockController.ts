import type { ApiFailure } from '@/core/network/ApiFailure';
import { Fetched } from '@/core/network/Fetched';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { type CardInfo, type CardLock, changeCardLock, getCardControls } from '../data/cardControls';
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
  readonly change = async (card: CardInfo, lock: CardLock): Promise<Either<ApiFailure, true>> => {
    const answer = await changeCardLock(card, lock);
    answer.ifRight(this.cards.show);
    // These tell which cards are locked, too.
    controllerOf(ReplaceCardRepository).drop();
    const outcome = await outcomeOf(answer, () => this.hasLock(card, lock));
    return outcome === 'done' ? right(true) : answer.map(() => true);
  };

  /** Asks the bank. When it cannot be reached, nobody knows how the cards are. */
  private async hasLock({ accountId }: CardInfo, lock: CardLock): Promise<boolean | undefined> {
    const answer = await this.cards.load();
    if (!answer.isRight()) {
      this.cards.drop();
      return undefined;
    }
    const settings = answer.value.find(card => card.accountId === accountId)?.cardLockSettings;
    return (
      settings?.cardLocked === lock.cardLocked &&
      settings.recurringChargesAllowedwhenLocked === lock.recurringChargesAllowedwhenLocked
    );
  }
}

export const isLocked = ({ cardLockSettings }: CardInfo) => cardLockSettings.cardLocked === 'locked';
