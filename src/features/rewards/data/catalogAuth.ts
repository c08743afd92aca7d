import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { api } from '@/core/network/api';
import { botProtectionToken } from '@/core/network/botProtectionToken';
import { addEventData } from '@/core/network/DeviceDataStore';
import type { HttpResponse } from '@/core/network/http';
import { memberOf, nested, type RecordOf, record, text } from '@/core/records/record';

const RewardCatalogType = { sso: 'SSO', saml: 'SAML' } as const;

/** Good for one visit to the partner's catalogue: it belongs in no log. */
const CatalogAuthData = record('CatalogAuthData', { sso: text(), iv: text(), saml: text() });

export const CatalogAuthReply = record('CatalogAuthReply', {
  type: memberOf<keyof typeof RewardCatalogType>(RewardCatalogType, 'sso'),
  data: nested(CatalogAuthData),
});
export type CatalogAuthReply = RecordOf<typeof CatalogAuthReply>;

export const requestCatalogAuth = () =>
  api.post('/rewards/catalog-auth', addEventData({}), CatalogAuthReply, {
    headers: async () => ({ ...(await ApiUrlBuilder.buildAuthHeaderMap()), 'Content-Type': 'application/json' }),
  });

interface HandOff {
  catalogUrl: string;
  saml: string;
  /** How the partner wants to get it. */
  place: 'address' | 'token' | 'SAMLResponse';
}

/** Signs the cardholder in at the partner's, which answers with the address of the catalogue. */
export function postCatalogHandOff({ catalogUrl, saml, place }: HandOff) {
  const value = encodeURIComponent(saml);
  const isInAddress = place === 'address';
  const headers = async () => ({
    'X-D-Token': await botProtectionToken(),
    'X-User-Request-Channel': 'MOBILE',
    ...(!isInAddress && { 'Content-Type': 'application/x-www-form-urlencoded' }),
  });
  return api.post(
    isInAddress ? `${catalogUrl}/?token=${value}` : catalogUrl,
    isInAddress ? undefined : `${place}=${value}`,
    locationOf,
    { headers, tag: 'Rewards catalogue', acceptedRedirectStatus: 302 },
  );
}

function locationOf({ headers }: HttpResponse): string {
  if (!headers.location) throw new TypeError('The catalogue has no address');
  return headers.location;
}
