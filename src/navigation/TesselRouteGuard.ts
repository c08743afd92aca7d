import { session } from '@/core/session/Session';
import { SecureStorageService } from '@/core/storage/SecureStorageService';

/** Keeps the signed-in pages closed to everybody else. */
export const TesselRouteGuard = {
  /** Tokens outlive the app, so one alone opens nothing: somebody must have signed in during this run. */
  async isAuthenticated(): Promise<boolean> {
    return session.isOpen && Boolean(await SecureStorageService.getAccessToken());
  },

  async redirect(location: string): Promise<string | undefined> {
    const isAuthenticated = await TesselRouteGuard.isAuthenticated();
    console.info(`[TesselRouteGuard] Validating access for route: ${location} / isAuthenticated: ${isAuthenticated}`);
    return isAuthenticated ? undefined : '/';
  },
};
