import { testPages } from '../../../sandbox/testPages';
import { Statement } from './data/statements';
import { Transaction } from './data/transactions';
import { transactionsRoutes } from './routes';

testPages(transactionsRoutes, {
  '/home/transaction-and-statement/transaction-detail': { transaction: Transaction.empty },
  '/home/transaction-and-statement/statement': { statement: Statement.empty },
});
