import { type Route, tabOf } from './Route';
import { startRedirect } from './startRedirect';
import { TesselRouteGuard } from './TesselRouteGuard';

/** Where a navigation must lead instead: first the first steps with the app, then the sign-in. */
export async function redirect(location: string, route?: Route): Promise<string | undefined> {
  if (!route || route.isAlwaysOpen) return undefined;
  const isSignedInPage = tabOf(route) !== undefined;
  return startRedirect(location) ?? (isSignedInPage ? TesselRouteGuard.redirect(location) : undefined);
}
