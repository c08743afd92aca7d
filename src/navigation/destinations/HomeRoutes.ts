import type { Statement } from '@/features/transactions/data/statements';
import type { Transaction } from '@/features/transactions/data/transactions';
import { router } from '../Router';
import { type PastPaymentArgs, PaymentInfoRoutes } from './PaymentInfoRoutes';

export interface TransactionsArgs {
  openStatements?: boolean;
}

export interface TransactionDetailArgs {
  transaction: Transaction;
}

export interface StatementArgs {
  statement: Statement;
}

export const HomeRoutes = {
  pushTransactionsAndStatements: (args?: TransactionsArgs) => router.push('/home/transaction-and-statement', args),
  pushTransactionDetail: (args: TransactionDetailArgs) =>
    router.push('/home/transaction-and-statement/transaction-detail', args),
  pushStatement: (args: StatementArgs) => router.push('/home/transaction-and-statement/statement', args),
  pushDeclinedTransactions: () => router.push('/home/decline-transaction-history'),
  pushPromoPlans: () => router.push('/home/promo-plans'),
  pushPaymentActivity: () => router.push('/home/payment-activity'),

  /** Opens above the activity from which it was chosen, in whichever tab that is. */
  pushPastPaymentDetails: (args: PastPaymentArgs) =>
    router.location === '/home/payment-activity'
      ? router.push('/home/payment-activity/past-payment-details', args)
      : PaymentInfoRoutes.pushPastPaymentDetails(args),
};
