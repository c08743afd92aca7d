import type { Route } from '@/navigation/Route';
import { SecureHomePage } from './screens/SecureHomePage';

export const homeRoutes: Route[] = [
  { path: '/home', page: () => SecureHomePage },
  { path: '/home/promo-plans', title: 'Promotional plans' },
  { path: '/payment/promo-plan', title: 'Promotional plans' },
  { path: '/payment/promo-plan/promo-plan-details', title: 'Promotional plan details', needsExtra: true },
];
