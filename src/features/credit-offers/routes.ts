import type { Route } from '@/navigation/Route';

export const creditOffersRoutes: Route[] = [
  { path: '/settings/balance-transfer/no-offer', title: 'No balance transfer offer' },
  { path: '/settings/balance-transfer/offer-info', title: 'Balance transfer offers' },
  { path: '/settings/balance-transfer/offer-info/process', title: 'Transfer a balance' },
  { path: '/settings/balance-transfer/history', title: 'Balance transfer history' },
  { path: '/settings/balance-transfer/history/details', title: 'Balance transfer details', needsExtra: true },
  { path: '/settings/credit-limit-increase', title: 'Request Credit Limit Increase' },
  { path: '/settings/credit-limit-increase/credit-limit-increase-pending', title: 'Your request is pending' },
];
