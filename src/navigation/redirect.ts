import { contentStore } from '@/content/contentStore';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { type Route, tabOf } from './Route';

/** Where a navigation must lead instead: first the first steps with the app, then the sign-in. */
export async function redirect(location: string, route?: Route): Promise<string | undefined> {
  if (!route || route.isAlwaysOpen) return undefined;
  const isSignedInPage = tabOf(route) !== undefined;
  return startRedirect(route.path) ?? (isSignedInPage ? TesselRouteGuard.redirect(location) : undefined);
}

/**
 * Whether a new agreement takes the page's place. It waits for the log-out and for the sign-in page: whoever is doing
 * something else would lose that to it.
 */
export const newEulaIsDue = (path: string) =>
  path === '/' && !session.isOpen && !session.newToken && eulaVersionChanged();

/** Only what the bank has published counts: the built-in text has a version, too. */
function eulaVersionChanged(): boolean {
  const accepted = LocalStorageService.eulaVersion;
  const published = contentStore.eulaVersion;
  return accepted !== '' && published !== undefined && accepted !== published;
}

/** The first steps with the app, in their order. Every page waits until they are done. */
const firstSteps = [
  {
    path: '/onboarding',
    isDue: () => LocalStorageService.isFirstLaunch,
    log: 'First launch detected → redirecting to onboarding',
  },
  {
    path: '/eula',
    isDue: (path: string) => !LocalStorageService.hasAcceptedEula || newEulaIsDue(path),
    log: 'EULA acceptance required → redirecting to EULA',
  },
  {
    path: '/brand-selector-intro',
    isDue: (location: string) => BrandRepository.selectedBrands.length === 0 && location !== '/brand-selection',
    log: 'No brands selected → redirecting to brand selection',
  },
];

function startRedirect(location: string): string | undefined {
  const step = firstSteps.find(({ isDue }) => isDue(location));
  // With cards chosen, the way on from there would take all but one of them away.
  if (!step && location === '/brand-selector-intro') return '/';
  if (!step || step.path === location) return undefined;
  console.info(`[router] ${step.log}`);
  return step.path;
}

/** Keeps the signed-in pages closed to everybody else. */
const TesselRouteGuard = {
  /** Tokens outlive the app, so one alone opens nothing: somebody must have signed in during this run. */
  async isAuthenticated(): Promise<boolean> {
    // A phone that has not answered in time throws nobody out.
    return Boolean(session.newToken) || (session.isOpen && (await SecureStorageService.getAccessToken()) !== null);
  },

  async redirect(location: string): Promise<string | undefined> {
    const isAuthenticated = await TesselRouteGuard.isAuthenticated();
    console.info(`[TesselRouteGuard] Validating access for route: ${location} / isAuthenticated: ${isAuthenticated}`);
    return isAuthenticated ? undefined : '/';
  },
};
