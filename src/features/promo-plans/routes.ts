import type { Route } from '@/navigation/Route';
import { PromoPlanDetailsPage } from './screens/PromoPlanDetailsPage';
import { PromoPlansPage } from './screens/PromoPlansPage';

export const promoPlansRoutes: Route[] = [
  { path: '/home/promo-plans', page: () => PromoPlansPage },
  { path: '/payment/promo-plan', page: () => PromoPlansPage },
  { path: '/payment/promo-plan/promo-plan-details', page: () => PromoPlanDetailsPage, needsExtra: true },
];
