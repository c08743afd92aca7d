import { controllerOf } from '@/core/scopes/useController';
import type { Route } from '@/navigation/Route';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { GalleryPage } from './gallery/GalleryPage';

/** Pages that only the test build has. */
export const testBuildRoutes: Route[] = [
  { path: '/gallery', page: () => GalleryPage, isAlwaysOpen: true },
  // The same within the tabs.
  { path: '/home/gallery', page: () => GalleryPage },
];

// The console reaches by it what no tap leads to yet.
Object.assign(globalThis, { bottomBar: () => controllerOf(BottomBarController) });
