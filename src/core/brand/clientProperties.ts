import { CrashLog } from '../crash/CrashLog';
import { EnvironmentEndpoints } from '../environment/EnvironmentEndpoints';
import { ClientCapabilities } from '../models/ClientCapabilities';
import type { ApiFailure } from '../network/ApiFailure';
import { keptJson } from '../network/answers';
import { api } from '../network/api';
import { botProtectionToken } from '../network/botProtectionToken';
import type { RecordType } from '../records/record';
import type { Either } from '../result/Either';
import { LocalStorageService } from '../storage/LocalStorageService';
import { shareRunning } from '../util/shareRunning';

export const clientPropertiesUrl = `${EnvironmentEndpoints.clientPropertiesBaseUrl}/api/ngac/cm/v1`;

const clientPropertiesHeaders = async () => ({
  'X-D-Token': await botProtectionToken(),
  'X-User-Request-Channel': 'MOBILE',
});

/**
 * What the bank has switched on or set for a client, which is a brand's key or its site name: the document as it came,
 * for `ClientCapabilities.decode`. With `names` it holds these properties only; `known` is the record that has them.
 */
export const getClientProperties = (
  client: string,
  names: readonly string[] = [],
  known: RecordType<unknown> = ClientCapabilities,
) =>
  api.get(`${clientPropertiesUrl}/clients/${encodeURIComponent(client)}/properties`, keptJson(known), {
    headers: clientPropertiesHeaders,
    query: names.length > 0 ? { filter: names.join(',') } : undefined,
    tag: 'getUserProperties',
  });

/** Brings the list of the brands that this app may offer up to date; whatever goes wrong, the stored one stays. */
export const fetchBrandConfig = shareRunning(async () => {
  const answer = await api.get(`${clientPropertiesUrl}/properties`, ({ body }) => body, {
    headers: clientPropertiesHeaders,
    query: { filter: 'isMobileAppEnabled' },
    tag: 'getBrandConfigApi()',
  });
  answer.ifRight(LocalStorageService.saveBrandConfig);
});

/**
 * Brings a brand's properties up to date; after a failure the stored ones stay. Once somebody has signed in they are those
 * of the account's `client`.
 */
export async function loadUserProperties(
  brandKey: string,
  client = brandKey,
): Promise<Either<ApiFailure, ClientCapabilities>> {
  const answer = await getClientProperties(client);
  answer.fold(
    failure => void CrashLog.recordError('getUserPropertyData error', failure.message),
    properties => LocalStorageService.saveClientProperties(properties, brandKey),
  );
  return answer.map(ClientCapabilities.decode);
}
