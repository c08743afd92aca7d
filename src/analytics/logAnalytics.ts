import { CrashLog } from '@/core/crash/CrashLog';

/** Lets crash reports tell what analytics has heard, or why it has heard nothing. Never the data: they name the account. */
export function logAnalytics(message: string, error?: unknown) {
  const line = `[AdobeAnalyticsServices] ${message}`;
  void CrashLog.log(line);
  if (error !== undefined) void CrashLog.recordError(line, error);
}
