import { BankAccountModel } from '@/features/payments/data/bankAccounts';
import type { AutoPayConfirmationArgs } from '@/navigation/destinations/AutoPayRoutes';
import type { AutoPaySourceRouteArgs } from '@/navigation/destinations/PaymentRoutes';

const choice: AutoPaySourceRouteArgs['choice'] = { type: 'minimumPayment', otherAmount: 0 };

const done: AutoPayConfirmationArgs = {
  request: {
    type: 'minimumPayment',
    amount: 3500,
    account: { ...BankAccountModel.empty, name: 'Checking', endingIn: '4821' },
  },
  firstDay: '2027-03-01',
  dueDay: 1,
};

/** By path: what the pages are shown with in tests. */
export const automaticPaymentsExtras = {
  '/payment/auto-pay-source': { choice },
  '/payment/manage-automatic-payment/automatic-payment-confirmation': done,
  '/settings/manage-automatic-payment/automatic-payment-confirmation': done,
};
