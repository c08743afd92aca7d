import type { SandboxCopy } from '../SandboxCopy';

/** Reports are taken and can be read in the list of requests. */
export function addCrashReports(bank: SandboxCopy) {
  bank.native('crash.enableCollection', () => null);
  bank.native('crash.log', () => null);
  bank.native('crash.recordError', () => null);
  bank.native('crash.setCustomKey', () => null);
  bank.native('crash.setUserIdentifier', () => null);
}
