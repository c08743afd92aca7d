import { PromoPlan } from '@/core/models/SharedData';
import { testPages } from '../../../sandbox/testPages';
import { promoPlansRoutes } from './routes';

const plan = PromoPlan.decode({ planDescription: '12 MONTHS', planAccountType: 6, totalAccruedInterest: 12.5 });

testPages(promoPlansRoutes, { '/payment/promo-plan/promo-plan-details': { plan } });
