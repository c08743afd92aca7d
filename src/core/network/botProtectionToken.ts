import { BotProtectionBridge } from '@/platform/BotProtectionBridge';
import { EnvironmentEndpoints } from '../environment/EnvironmentEndpoints';

/** A fresh token for one request's "X-D-Token". */
export async function botProtectionToken(): Promise<string> {
  return (await BotProtectionBridge.getToken(EnvironmentEndpoints.challengeUrl)) ?? '';
}
