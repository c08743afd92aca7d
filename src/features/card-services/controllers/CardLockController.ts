import { Fetched } from '@/core/network/Fetched';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { cardLockLabel } from '../cardLockTexts';
import { type CardInfo, getCardControls } from '../data/cardControls';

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
}

export const isLocked = ({ cardLockSettings }: CardInfo) => cardLockSettings.cardLocked === 'locked';
