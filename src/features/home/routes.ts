import type { Route } from '@/navigation/Route';

export const homeRoutes: Route[] = [
  { path: '/home', title: 'Secure Home' },
  { path: '/home/promo-plans', title: 'Promotional plans' },
  { path: '/payment/promo-plan', title: 'Promotional plans' },
  { path: '/payment/promo-plan/promo-plan-details', title: 'Promotional plan details', needsExtra: true },
];
