import { showTodaysWords } from '@/components/consent/showTodaysWords';
import type { Route } from '@/navigation/Route';
import { AddPaymentSourcePage } from './screens/AddPaymentSourcePage';
import { PastPaymentDetailsPage } from './screens/PastPaymentDetailsPage';
import { PaymentActivityDetailsPage } from './screens/PaymentActivityDetailsPage';
import { PaymentActivityPage } from './screens/PaymentActivityPage';
import { PaymentAmountOptionsPage } from './screens/PaymentAmountOptionsPage';
import { PaymentConfirmationPage } from './screens/PaymentConfirmationPage';
import { PaymentDueDatePage } from './screens/PaymentDueDatePage';
import { PaymentInfoPage } from './screens/PaymentInfoPage';
import { PaymentSourceDatePage } from './screens/PaymentSourceDatePage';
import { SaveOnInterestPage } from './screens/SaveOnInterestPage';

export const paymentsRoutes: Route[] = [
  { path: '/payment', page: () => PaymentAmountOptionsPage },
  {
    path: '/payment/payment-source',
    page: () => PaymentSourceDatePage,
    needsExtra: true,
    prepare: () => showTodaysWords('payment'),
  },
  { path: '/payment/special-payment-calculate', page: () => SaveOnInterestPage, needsExtra: true },
  { path: '/payment/payment-info', page: () => PaymentInfoPage },
  { path: '/payment/payment-info/add-payment-source', page: () => AddPaymentSourcePage },
  {
    path: '/payment/payment-info/payment-due-date',
    page: () => PaymentDueDatePage,
    needsExtra: true,
    prepare: () => showTodaysWords('dueDay'),
  },
  {
    path: '/payment/payment-info/one-time-payment-step-three',
    page: () => PaymentConfirmationPage,
    needsExtra: true,
  },
  { path: '/payment/payment-info/payment-activity', page: () => PaymentActivityPage },
  {
    path: '/payment/payment-info/payment-activity/payment-activity-details',
    page: () => PaymentActivityDetailsPage,
    needsExtra: true,
  },
  {
    path: '/payment/payment-info/payment-activity/past-payment-details',
    page: () => PastPaymentDetailsPage,
    needsExtra: true,
  },
  { path: '/home/payment-activity', page: () => PaymentActivityPage },
  { path: '/home/payment-activity/past-payment-details', page: () => PastPaymentDetailsPage, needsExtra: true },
];
