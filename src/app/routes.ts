import type { Route } from '@/navigation/Route';

/** One line for each feature. The first route with an address wins. */
export const routes: Route[] = [
  { path: '/', load: async () => (await import('./StartPage')).StartPage },
  ...(process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox' ? require('./gallery/galleryRoutes').galleryRoutes : []),
];
