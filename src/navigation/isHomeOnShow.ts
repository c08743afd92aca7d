import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { allPages } from './PageTree';
import { pathOf, tabPaths } from './Route';
import { router } from './Router';

/** Nothing lies above it either: elsewhere somebody may be at work. */
export const isHomeOnShow = () =>
  pathOf(router.location) === '/home' && !OverlayRegistry.isBusy && !OverlayRegistry.hasDialog;

/** Nor does a form wait in another tab. */
export const isOnlyHomeOpen = () =>
  isHomeOnShow() && allPages(router.tree).every(({ location }) => tabPaths.includes(pathOf(location)));
