import type { BalanceTransferHistoryItem } from './data/balanceTransferHistory';
import type { BalanceTransferOffer } from './data/balanceTransferOffers';

const sampleOffer: BalanceTransferOffer = {
  promoId: '88012345',
  btOfferEndDate: '2027-02-14',
  promoApr: 0,
  promoMonths: 15,
  promoEndDate: '2028-03-31',
  regularApr: 29.99,
  rateType: 'variable',
  promoFeePercent: 4,
  promoMinFeeAmount: 1000,
  minTransferAmount: 10000,
  maxTransferAmount: 360733,
  availableCredit: 375163,
};

const transfer: BalanceTransferHistoryItem = {
  status: 'completed',
  bankName: 'Northfield Bank',
  accountNoEndingIn: '3005',
  amount: 40000,
  transferFee: 1600,
  totalAmount: 41600,
  promoApr: 0,
  promoMonths: 15,
  requestedDate: '2026-10-16',
};

/** By path: what the pages are shown with in tests. */
export const creditOffersExtras = {
  '/settings/balance-transfer/offer-info/process': { offer: sampleOffer },
  '/settings/balance-transfer/history/details': { transfer },
};
