import { CrashLog } from '@/core/crash/CrashLog';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { shareRunning } from '@/core/util/shareRunning';
import { TimeoutError, withTimeLimit } from '@/core/util/withTimeLimit';
import { AnalyticsBridge } from '@/platform/AnalyticsBridge';
import { NativeHostError } from '@/platform/nativeHostTypes';

let isConnected = false;

/** Starts the analytics SDK unless it runs; false when it cannot be used now. The next event tries again. */
export const ensureSdk = shareRunning(async () => {
  if (isConnected) return true;
  try {
    isConnected = await withTimeLimit(initAdobeSDK(), 6000);
  } catch (error) {
    logAnalytics(`initAdobeSDK() ${kindOf(error)}: ${error}`, error);
  }
  if (!isConnected) logAnalytics('Adobe SDK unavailable. Skipping analytics event.');
  return isConnected;
});

async function initAdobeSDK(): Promise<boolean> {
  const { analyticsLaunchId } = EnvironmentEndpoints;
  logAnalytics(`initAdobeSDK() starting ${analyticsLaunchId}`);
  await AnalyticsBridge.initialize(analyticsLaunchId);
  await AnalyticsBridge.updateConfiguration({ 'global.privacy': 'optedin' });
  const version = await AnalyticsBridge.bridgeVersion();
  const isKnown = version !== 'Unknown platform version';
  logAnalytics(
    isKnown
      ? `SDK initialized successfully. EdgeBridge version: ${version}`
      : 'initAdobeSDK() failed: EdgeBridge returned unknown platform version. adobeConnectionStatus remains false.',
  );
  return isKnown;
}

function kindOf(error: unknown): string {
  if (error instanceof NativeHostError) return 'PlatformException';
  return error instanceof TimeoutError ? 'timeout' : 'unexpected error';
}

/** Lets crash reports tell what analytics has heard, or why it has heard nothing. Never the data: they name the account. */
export function logAnalytics(message: string, error?: unknown) {
  const line = `[AdobeAnalyticsServices] ${message}`;
  void CrashLog.log(line);
  if (error !== undefined) void CrashLog.recordError(line, error);
}
