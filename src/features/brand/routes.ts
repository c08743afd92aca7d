import type { Route } from '@/navigation/Route';
import { BrandSelectionPage } from './screens/BrandSelectionPage';
import { MultiBrandIntroPage } from './screens/MultiBrandIntroPage';

export const brandRoutes: Route[] = [
  {
    path: '/brand-selector-intro',
    page: () => MultiBrandIntroPage,
  },
  {
    path: '/brand-selection',
    page: () => BrandSelectionPage,
  },
];
