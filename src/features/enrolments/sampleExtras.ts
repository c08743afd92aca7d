import type { AuthorizedBuyerAddedArgs } from '@/navigation/destinations/SettingsRoutes';

export const enrolmentsExtras = {
  '/settings/authorized-buyers/add/success': { canAddMore: true } satisfies AuthorizedBuyerAddedArgs,
};
