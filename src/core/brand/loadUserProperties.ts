import { CrashLog } from '../crash/CrashLog';
import { ClientCapabilities } from '../models/ClientCapabilities';
import type { ApiFailure } from '../network/ApiFailure';
import type { Either } from '../result/Either';
import { LocalStorageService } from '../storage/LocalStorageService';
import { getClientProperties } from './getClientProperties';

/** Brings a brand's properties up to date; after a failure the stored ones stay. */
export async function loadUserProperties(brandKey: string): Promise<Either<ApiFailure, ClientCapabilities>> {
  const answer = await getClientProperties(brandKey);
  answer.fold(
    failure => void CrashLog.recordError('getUserPropertyData error', failure.message),
    properties => LocalStorageService.saveClientProperties(properties, brandKey),
  );
  return answer.map(ClientCapabilities.decode);
}
