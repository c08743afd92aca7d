import type { Route } from '@/navigation/Route';

export const transactionsRoutes: Route[] = [
  { path: '/home/transaction-and-statement', title: 'Transactions & Statements' },
  { path: '/home/transaction-and-statement/transaction-detail', title: 'Transactions Details', needsExtra: true },
  { path: '/home/decline-transaction-history', title: 'Declined transactions' },
];
