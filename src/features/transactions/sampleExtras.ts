import { Statement } from './data/statements';
import { Transaction } from './data/transactions';

const transaction: Transaction = {
  ...Transaction.empty,
  amount: 1250,
  description: 'HARBOR HOME',
  tranDate: '2027-03-01',
  effPostedDate: '2027-03-02',
  statementDate: '2027-03-15',
  tranCategory: 'PRCH',
  itemList: [{ description: 'LAMP' }],
};

/** By path: what the pages are shown with in tests. */
export const transactionsExtras = {
  '/home/transaction-and-statement/transaction-detail': { transaction },
  '/home/transaction-and-statement/statement': { statement: { ...Statement.empty, statementDate: '2027-03-15' } },
};
