import { EnvironmentEndpoints } from '../environment/EnvironmentEndpoints';
import { jsonObjectOf } from '../network/answers';
import { api } from '../network/api';
import { botProtectionToken } from '../network/botProtectionToken';

export const clientPropertiesUrl = `${EnvironmentEndpoints.clientPropertiesBaseUrl}/api/ngac/cm/v1`;

export const clientPropertiesHeaders = async () => ({
  'X-D-Token': await botProtectionToken(),
  'X-User-Request-Channel': 'MOBILE',
});

/**
 * What the bank has switched on or set for a client, which is a brand's key or its site name: the document as it came,
 * for `ClientCapabilities.decode`. With `names` it holds these properties only.
 */
export const getClientProperties = (client: string, names: readonly string[] = []) =>
  api.get(`${clientPropertiesUrl}/clients/${encodeURIComponent(client)}/properties`, jsonObjectOf, {
    headers: clientPropertiesHeaders,
    query: names.length > 0 ? { filter: names.join(',') } : undefined,
    tag: 'getUserProperties',
  });
