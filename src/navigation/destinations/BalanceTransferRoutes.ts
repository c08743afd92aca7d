import type { BalanceTransferHistoryItem } from '@/features/credit-offers/data/balanceTransferHistory';
import type { BalanceTransferOffer } from '@/features/credit-offers/data/balanceTransferOffers';
import { router } from '../Router';

export interface BalanceTransferProcessArgs {
  /** Its terms are those of the transfer. */
  offer: BalanceTransferOffer;
}

export interface BalanceTransferDetailArgs {
  transfer: BalanceTransferHistoryItem;
}

const path = '/settings/balance-transfer';

export const BalanceTransferRoutes = {
  pushNoOffer: () => router.push(`${path}/no-offer`),
  pushOfferInfo: () => router.push(`${path}/offer-info`),
  pushProcess: (args: BalanceTransferProcessArgs) => router.push(`${path}/offer-info/process`, args),
  pushHistory: () => router.push(`${path}/history`),
  /** Takes the place of the transfer, which must not be sent again. */
  replaceWithHistory: () => router.replace(`${path}/history`),
  pushHistoryDetails: (args: BalanceTransferDetailArgs) => router.push(`${path}/history/details`, args),
  /** Closes all of these pages, wherever they are open. */
  closeAll: () => router.keepPages(({ location }) => !location.startsWith(path)),
};
