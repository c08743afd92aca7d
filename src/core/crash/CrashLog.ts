import { nativeHost } from '@/platform/nativeHost';
import { ConnectionError } from '../network/http';
import { TimeoutError } from '../util/withTimeLimit';

/** Crash reporting. Calls are started and not waited for; a failure inside the reporter stays there. */
export const CrashLog = {
  /** Reports are collected from here on. */
  start: () => send('crash.enableCollection', true),

  /** A line that goes with the next report. Never personal data, tokens or bodies. */
  log: (message: string) => send('crash.log', message),

  recordError: (reason: string, error?: unknown) =>
    send('crash.recordError', {
      reason,
      exception: error === undefined ? 'no exception added in debug/profile' : String(error),
      stack: error instanceof Error ? error.stack : new Error(reason).stack,
      fatal: false,
    }),

  /** The error of a call to the bank: a missing or slow connection is a line, not a report. */
  recordApiException(error: unknown, operation: string) {
    if (error instanceof TimeoutError) return CrashLog.log(`TimeoutException:${operation}`);
    if (error instanceof ConnectionError) return CrashLog.log(`SocketException:${operation}`);
    return CrashLog.recordError(operation, error);
  },

  /** A value that goes with every later report. */
  setCustomKey: (key: string, value: string) => send('crash.setCustomKey', key, value),

  /** Whose app reports from here on; an empty text when nobody is signed in. */
  setUserIdentifier: (identifier: string) => send('crash.setUserIdentifier', identifier),
};

async function send(channel: string, ...args: unknown[]): Promise<void> {
  await nativeHost.call(channel, args).catch(() => undefined);
}
