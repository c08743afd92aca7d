import { BankAccountModel } from './data/bankAccounts';
import type { PaymentConfirmationDetails, PaymentFlowArgs } from './data/oneTimePayment';
import { PastPayment } from './data/pastPayments';
import { ScheduledPayment } from './data/scheduledPayments';

const flow: PaymentFlowArgs = { type: 'minimum', amount: 3500 };

const payment: PaymentConfirmationDetails = {
  payment: { accountId: '7001', type: 'minimum', amount: 3500, date: '2027-03-01' },
  account: { ...BankAccountModel.empty, name: 'Checking', endingIn: '4821' },
  confirmationCode: '',
};

const pastPayment: PastPayment = { ...PastPayment.empty, paymentDate: '2027-03-01', amount: 5000 };

/** By path: what the pages are shown with in tests. */
export const paymentsExtras = {
  '/payment/payment-source': { flow },
  '/payment/special-payment-calculate': { flow },
  '/payment/payment-info/payment-due-date': { cycles: [{ cycleNo: 3, cycleDueDay: 5 }] },
  '/payment/payment-info/one-time-payment-step-three': { payment },
  '/payment/payment-info/payment-activity/payment-activity-details': {
    scheduledPayment: { ...ScheduledPayment.empty, tranDate: '2027-03-01', amount: 5000, accountEndingIn: '4821' },
  },
  '/payment/payment-info/payment-activity/past-payment-details': { payment: pastPayment },
  '/home/payment-activity/past-payment-details': { payment: pastPayment },
};
