import { showTodaysWords } from '@/components/consent/showTodaysWords';
import type { Route } from '@/navigation/Route';
import { BalanceTransferHistoryDetailPage } from './screens/BalanceTransferHistoryDetailPage';
import { BalanceTransferHistoryPage } from './screens/BalanceTransferHistoryPage';
import { BalanceTransferNoOfferPage } from './screens/BalanceTransferNoOfferPage';
import { BalanceTransferOfferPage } from './screens/BalanceTransferOfferPage';
import { BalanceTransferProcessPage } from './screens/BalanceTransferProcessPage';
import { CreditLimitIncreasePage } from './screens/CreditLimitIncreasePage';
import { CreditLimitPendingView } from './screens/CreditLimitPendingView';

export const creditOffersRoutes: Route[] = [
  { path: '/settings/balance-transfer/no-offer', page: () => BalanceTransferNoOfferPage },
  {
    path: '/settings/balance-transfer/offer-info',
    page: () => BalanceTransferOfferPage,
    prepare: () => showTodaysWords('balanceTransfer'),
  },
  {
    path: '/settings/balance-transfer/offer-info/process',
    page: () => BalanceTransferProcessPage,
    needsExtra: true,
    prepare: () => showTodaysWords('balanceTransfer'),
  },
  { path: '/settings/balance-transfer/history', page: () => BalanceTransferHistoryPage },
  {
    path: '/settings/balance-transfer/history/details',
    page: () => BalanceTransferHistoryDetailPage,
    needsExtra: true,
  },
  { path: '/settings/credit-limit-increase', page: () => CreditLimitIncreasePage },
  { path: '/settings/credit-limit-increase/credit-limit-increase-pending', page: () => CreditLimitPendingView },
];
