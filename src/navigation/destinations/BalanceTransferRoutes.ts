import { router } from '../Router';

export interface BalanceTransferDetailArgs<BalanceTransfer> {
  transfer: BalanceTransfer;
}

const path = '/settings/balance-transfer';

export const BalanceTransferRoutes = {
  pushNoOffer: () => router.push(`${path}/no-offer`),
  pushOfferInfo: () => router.push(`${path}/offer-info`),
  pushProcess: () => router.push(`${path}/offer-info/process`),
  pushHistory: <T>() => router.push<T>(`${path}/history`),
  pushHistoryDetails: (args: BalanceTransferDetailArgs<unknown>) => router.push(`${path}/history/details`, args),
};
