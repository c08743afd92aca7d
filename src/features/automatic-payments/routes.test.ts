import { BankAccountModel } from '@/features/payments/data/bankAccounts';
import { testPages } from '../../../sandbox/testPages';
import { automaticPaymentsRoutes } from './routes';

const done = {
  request: { type: 'minimumPayment', amount: 3500, account: BankAccountModel.empty },
  firstDay: '2027-03-01',
  dueDay: 1,
};

testPages(automaticPaymentsRoutes, {
  '/payment/auto-pay-source': { choice: { type: 'minimumPayment', otherAmount: 0 } },
  '/payment/manage-automatic-payment/automatic-payment-confirmation': done,
  '/settings/manage-automatic-payment/automatic-payment-confirmation': done,
});
