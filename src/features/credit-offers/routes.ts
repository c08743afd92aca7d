import type { Route } from '@/navigation/Route';
import { BalanceTransferNoOfferPage } from './screens/BalanceTransferNoOfferPage';
import { BalanceTransferOfferPage } from './screens/BalanceTransferOfferPage';

export const creditOffersRoutes: Route[] = [
  { path: '/settings/balance-transfer/no-offer', page: () => BalanceTransferNoOfferPage },
  { path: '/settings/balance-transfer/offer-info', page: () => BalanceTransferOfferPage },
  { path: '/settings/balance-transfer/offer-info/process', title: 'Balance Transfer Start' },
  { path: '/settings/balance-transfer/history', title: 'Balance Transfer History' },
  { path: '/settings/balance-transfer/history/details', title: 'Balance Transfer History Detail', needsExtra: true },
  { path: '/settings/credit-limit-increase', title: 'Request Credit Limit Increase' },
  { path: '/settings/credit-limit-increase/credit-limit-increase-pending', title: 'Request Credit Limit Increase' },
];
