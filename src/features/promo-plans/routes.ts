import type { Route } from '@/navigation/Route';
import { PromoPlanDetailsPage } from './screens/PromoPlanDetailsPage';
import { HomePromoPlansPage, PromoPlansPage } from './screens/PromoPlansPage';

export const promoPlansRoutes: Route[] = [
  { path: '/home/promo-plans', page: () => HomePromoPlansPage },
  { path: '/payment/promo-plan', page: () => PromoPlansPage },
  { path: '/payment/promo-plan/promo-plan-details', page: () => PromoPlanDetailsPage, needsExtra: true },
];
