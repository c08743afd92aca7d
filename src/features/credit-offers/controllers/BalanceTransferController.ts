import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { Fetched } from '@/core/network/Fetched';
import { controllerOf } from '@/core/scopes/useController';
import { type BalanceTransferOffer, getBalanceTransferOffers } from '../data/balanceTransferOffers';

/** What the bank offers to those who owe something on another card. What they enter belongs to the page for it. */
export class BalanceTransferController {
  static readonly lifetime = 'session';

  readonly offers = new Fetched(getBalanceTransferOffers);

  /** Whether the account has any, as the home knows without asking for them. Call it while drawing. */
  get hasOffers(): boolean {
    const account = controllerOf(SharedDataRepository).value?.accountSettings;
    return !!account?.isBalanceTransferEnabled && account.displayBalanceTransferOffers;
  }

  /** People can take up the first one. */
  get firstOffer(): BalanceTransferOffer | undefined {
    return this.offers.value?.[0];
  }
}
