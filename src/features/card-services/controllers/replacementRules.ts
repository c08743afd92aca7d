import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import type { ReplaceCardEntry } from '../data/replaceCards';

/** Those who are blocked have to call the bank, whichever card it is about. */
export function isReplacementBlocked(): boolean {
  const account = controllerOf(SharedDataRepository).value?.accountSettings;
  return !account?.isCardReplacementAllowed || account.isStatusCodeA51;
}

/** A store's cards are replaced together: the holder's own and those of all authorized buyers. */
export function isReplacedWithAllCards(): boolean {
  const { isCardTypePrivateLabel, isCardUPLCC } = LocalStorageService.readClientCapabilities();
  return isCardTypePrivateLabel && !isCardUPLCC;
}

export const authBuyerCount = (): number => controllerOf(AccountSummaryCache).value?.numberOfAuthBuyers ?? 0;

export const areBuyersCardsReplaced = (): boolean => isReplacedWithAllCards() && authBuyerCount() > 0;

export const canReplace = (card: ReplaceCardEntry): boolean =>
  !isReplacementBlocked() &&
  (card.cardReplacementForABAllowed || (card.primaryCardHolder && !isReplacedWithAllCards()));
