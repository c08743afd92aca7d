import type { Route } from '@/navigation/Route';

export const creditOffersRoutes: Route[] = [
  { path: '/settings/balance-transfer/no-offer', title: 'Balance Transfer No Offer' },
  { path: '/settings/balance-transfer/offer-info', title: 'Balance Transfer Home' },
  { path: '/settings/balance-transfer/offer-info/process', title: 'Balance Transfer Start' },
  { path: '/settings/balance-transfer/history', title: 'Balance Transfer History' },
  { path: '/settings/balance-transfer/history/details', title: 'Balance Transfer History Detail', needsExtra: true },
  { path: '/settings/credit-limit-increase', title: 'Request Credit Limit Increase' },
  { path: '/settings/credit-limit-increase/credit-limit-increase-pending', title: 'Request Credit Limit Increase' },
];
