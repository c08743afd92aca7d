import { homeRoutes } from '@/features/home/routes';
import { PastPayment } from '@/features/payments/data/pastPayments';
import { paymentsRoutes } from '@/features/payments/routes';
import { router } from '../Router';
import { startWithEmptyPages } from '../startWithEmptyPages';
import { HomeRoutes } from './HomeRoutes';

it.each([
  ['/home/payment-activity', '/home/payment-activity/past-payment-details'],
  ['/payment/payment-info/payment-activity', '/payment/payment-info/payment-activity/past-payment-details'],
  ['/home', '/payment/payment-info/payment-activity/past-payment-details'],
])('a past payment chosen on %s opens at %s', async (location, details) => {
  await startWithEmptyPages(...[...homeRoutes, ...paymentsRoutes].map(({ path }) => path));
  await router.go(location);

  void HomeRoutes.pushPastPaymentDetails({ payment: PastPayment.empty });
  await new Promise(resolve => setTimeout(resolve));

  expect(router.location).toBe(details);
});
