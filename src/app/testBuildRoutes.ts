import type { Route } from '@/navigation/Route';
import { GalleryPage } from './gallery/GalleryPage';

/** Pages that only the test build has. */
export const testBuildRoutes: Route[] = [
  { path: '/gallery', page: () => GalleryPage, isAlwaysOpen: true },
  { path: '/debug', title: 'Developer settings' },
  { path: '/home/debug', title: 'Developer settings' },
];
