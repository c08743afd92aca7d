import { AutoPayRoutes } from '@/navigation/destinations/AutoPayRoutes';

/** Sets automatic payment up, or changes the one there is. */
export const startAutopayFlow = () => AutoPayRoutes.pushAutomaticPayment();
