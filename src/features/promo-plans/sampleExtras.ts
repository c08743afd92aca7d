import { PromoPlan } from '@/core/models/SharedData';

const plan = PromoPlan.decode({ planDescription: '12 MONTHS', planAccountType: 6, totalAccruedInterest: 12.5 });

/** By path: what the pages are shown with in tests. */
export const promoPlansExtras = { '/payment/promo-plan/promo-plan-details': { plan } };
