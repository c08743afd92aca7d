import type { Route } from '@/navigation/Route';

export const brandRoutes: Route[] = [
  {
    path: '/brand-selector-intro',
    load: async () => (await import('./screens/MultiBrandIntroPage')).MultiBrandIntroPage,
  },
  {
    path: '/brand-selection',
    load: async () => (await import('./screens/BrandSelectionPage')).BrandSelectionPage,
  },
];
