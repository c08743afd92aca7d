import type { Route } from '@/navigation/Route';
import { StatementViewerPage } from './screens/StatementViewerPage';
import { TransactionDetailPage } from './screens/TransactionDetailPage';
import { TransactionsAndStatementsPage } from './screens/TransactionsAndStatementsPage';

export const transactionsRoutes: Route[] = [
  { path: '/home/transaction-and-statement', page: () => TransactionsAndStatementsPage },
  {
    path: '/home/transaction-and-statement/transaction-detail',
    page: () => TransactionDetailPage,
    needsExtra: true,
  },
  {
    path: '/home/transaction-and-statement/statement',
    name: 'Statements Viewer',
    page: () => StatementViewerPage,
    needsExtra: true,
  },
];
