import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { CurrentBrand } from '../brand/CurrentBrand';
import { EnvironmentEndpoints } from '../environment/EnvironmentEndpoints';
import { session } from '../session/Session';
import { SecureStorageService } from '../storage/SecureStorageService';
import { botProtectionToken } from './botProtectionToken';
import { cacheControl } from './cacheControl';

export type HeaderSet = Record<string, string>;

// The bank knows the app by this text, on whatever phone it runs.
export const userAgent = 'Dalvik/2.1.0 (Linux; U; Android 5.1.1; Android SDK built for x86 Build/LMY48X)';

/**
 * The header sets of the account API and its addresses. Every set reads token, brand and session anew.
 * The sets spell the client header differently, and that stays so.
 */
export const ApiUrlBuilder = {
  /** "/account/summary" becomes the full address. */
  apiUri: (path: string) => `${EnvironmentEndpoints.apiBaseUrl}/api/ac/v1${path}`,

  /** Of the identity provider, which has issued the access token and may see it, too. */
  changePasswordUrl: `${EnvironmentEndpoints.identityProviderBaseUrl}/idp/myaccount/password/change-password`,

  /** The full set of signed-in requests. */
  buildBearerHeaders({ referer }: { referer?: string } = {}): Promise<HeaderSet> {
    return collected({
      ...authorization(),
      'Content-Type': 'application/json',
      'X-D-Token': botProtectionToken(),
      'User-Agent': userAgent,
      'X-User-Request-Channel': 'MOBILE',
      Prefs: 'bm',
      'X-AccountCenter-Channel': 'NativeApp',
      'X-Forwarded-For': AppNativeChannel.deviceIpAddress(),
      'X-Authorization-Provider': 'OKTA',
      ...(referer ? { referer } : {}),
      'x-accountcenter-sessionid': SecureStorageService.getSessionId(),
      ...cacheControl(),
    });
  },

  /** The short set, which most reading requests use. */
  buildAuthHeaderMap(): Promise<HeaderSet> {
    return collected({
      ...authorization(),
      'X-D-Token': botProtectionToken(),
      'X-User-Request-Channel': 'MOBILE',
      'X-Authorization-Provider': 'OKTA',
    });
  },

  /** For requests that are sent before and after sign-in. */
  buildCommonHeaders(accessToken?: string): Promise<HeaderSet> {
    return collected({
      'Content-Type': 'application/json',
      'X-D-Token': botProtectionToken(),
      ...(accessToken === undefined
        ? {}
        : { Authorization: `Bearer ${accessToken}`, 'X-Authorization-Provider': 'OKTA' }),
      'X-AccountCenter-Channel': 'NativeApp',
      'X-AccountCenter-Client': CurrentBrand.publicSiteName,
      'X-User-Request-Channel': 'MOBILE',
      'User-Agent': userAgent,
      ...cacheControl(),
    });
  },

  /** For finding and activating a card without signing in. */
  buildPublicHeaders({ full = false } = {}): Promise<HeaderSet> {
    const { apiBaseUrl } = EnvironmentEndpoints;
    const client = CurrentBrand.publicSiteName;
    const short = {
      'Content-Type': 'application/json',
      'X-D-Token': botProtectionToken(),
      'X-User-Request-Channel': 'MOBILE',
      origin: apiBaseUrl,
      referer: `${apiBaseUrl}/ac/${client}/public/activate`,
      'x-accountcenter-client': client,
    };
    if (!full) return collected(short);
    return collected({
      ...short,
      'User-Agent': userAgent,
      Prefs: 'bm',
      'X-Forwarded-For': AppNativeChannel.deviceIpAddress(),
      'x-accountcenter-sessionid': SecureStorageService.getSessionId(),
      ...cacheControl(),
    });
  },

  buildIdentityHeaders: (): Promise<HeaderSet> =>
    collected({
      Authorization: bearer(),
      'Content-Type': 'application/json',
      Accept: 'application/json; okta-version=1.0.0',
    }),

  /** For redeeming rewards. */
  buildRewardsHeaders(): Promise<HeaderSet> {
    return collected({
      ...authorization(),
      'X-D-Token': botProtectionToken(),
      'Content-Type': 'application/json',
      'X-User-Request-Channel': 'MOBILE',
      Cookie: '',
      'User-Agent': userAgent,
      Prefs: 'bm',
      'X-Authorization-Provider': 'OKTA',
      'X-Forwarded-For': AppNativeChannel.deviceIpAddress(),
      'x-accountcenter-sessionid': SecureStorageService.getSessionId(),
      ...cacheControl(),
    });
  },
};

const authorization = () => ({
  Authorization: bearer(),
  'X-Accountcenter-Client': CurrentBrand.privateSiteName,
});

async function bearer(): Promise<string> {
  const known = session.newToken ?? (await SecureStorageService.getAccessToken());
  // The bank would take it for the request of somebody whose session is over; an open one never lacks its token.
  const isMissing = known === undefined || (known === null && session.isOpen);
  if (isMissing) throw new Error('The phone does not give the access token');
  return `Bearer ${known ?? ''}`;
}

/** Asks for all values at once, which is faster, and nobody can switch to another brand in between. */
async function collected(headers: Record<string, string | Promise<string>>): Promise<HeaderSet> {
  const entries = Object.entries(headers).map(async ([name, value]) => [name, await value]);
  return Object.fromEntries(await Promise.all(entries));
}
