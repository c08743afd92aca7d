import type { Route } from '@/navigation/Route';

export const brandRoutes: Route[] = [
  { path: '/brand-selector-intro', title: 'Your cards in one place' },
  { path: '/brand-selection', title: 'Select your cards' },
];
