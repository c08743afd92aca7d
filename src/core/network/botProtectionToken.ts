import { BotProtectionBridge } from '@/platform/BotProtectionBridge';
import { EnvironmentEndpoints } from '../environment/EnvironmentEndpoints';
import { startOnce } from '../util/startOnce';

/** Tells the SDK what it protects. Begins with the app; whoever needs a token waits for it. */
export const startBotProtection = startOnce(() => BotProtectionBridge.initialize([EnvironmentEndpoints.challengeUrl]));

/** A fresh token for one request's "X-D-Token". */
export async function botProtectionToken(): Promise<string> {
  await startBotProtection().catch(() => undefined);
  return (await BotProtectionBridge.getToken(EnvironmentEndpoints.challengeUrl)) ?? '';
}
