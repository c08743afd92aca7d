import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { userAgent } from '@/core/network/ApiUrlBuilder';
import { botProtectionToken } from '@/core/network/botProtectionToken';

/** The header set of signing up, which names the brand in its own way. */
export const buildRegistrationHeaders = async () => ({
  'Content-Type': 'application/json',
  clientname: CurrentBrand.publicSiteName,
  'X-AccountCenter-Channel': 'NativeApp',
  'User-Agent': userAgent,
  Prefs: 'bm',
  'X-D-Token': await botProtectionToken(),
});
