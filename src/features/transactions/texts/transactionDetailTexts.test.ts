import { transactionCategoryLabel } from './transactionDetailTexts';

it('names the kinds of transactions and is silent about others', () => {
  expect(['PYMT', 'PRCH', 'pendingTransactions', 'pymt'].map(transactionCategoryLabel)).toEqual([
    'Payment',
    'Purchase',
    'Pending',
    '',
  ]);
});
