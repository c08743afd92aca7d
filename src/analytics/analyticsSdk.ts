import { CrashLog } from '@/core/crash/CrashLog';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { withTimeLimit } from '@/core/network/http';
import { shareRunning } from '@/core/util/shareRunning';
import { AnalyticsBridge } from '@/platform/AnalyticsBridge';

let isConnected = false;

/** Starts the analytics SDK unless it runs; false when it cannot be used now. The next event tries again. */
export const ensureSdk = shareRunning(async () => {
  if (isConnected) return true;
  try {
    isConnected = await withTimeLimit(initAdobeSDK(), 6000);
  } catch (error) {
    void CrashLog.recordError(`[AdobeAnalyticsServices] initAdobeSDK() failed: ${error}`, error);
  }
  return isConnected;
});

async function initAdobeSDK(): Promise<boolean> {
  await AnalyticsBridge.initialize(EnvironmentEndpoints.analyticsLaunchId);
  await AnalyticsBridge.updateConfiguration({ 'global.privacy': 'optedin' });
  const version = await AnalyticsBridge.bridgeVersion();
  if (version !== 'Unknown platform version') return true;
  void CrashLog.log('[AdobeAnalyticsServices] initAdobeSDK() failed: EdgeBridge returned unknown platform version.');
  return false;
}
