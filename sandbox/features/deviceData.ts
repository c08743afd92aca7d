import type { SandboxCopy } from '../SandboxCopy';

/**
 * The native side's signals against fraud (bot protection, the fraud check's collector, the device's address), and what
 * its web views keep. No other app was there before this one.
 */
export function addDeviceData(bank: SandboxCopy) {
  bank.native('ImpervaServiceApi.initialize', () => true);
  bank.native('ImpervaServiceApi.getToken', () => `bot-token-${crypto.randomUUID()}`);
  bank.native('native.sentiqPayload', () => ({ hasCompleted: true, errorMessage: '', data: 'sandbox-device-data' }));
  bank.native('native.deviceIpAddress', () => '192.0.2.17');
  bank.native('native.clearWebViews', () => true);
  bank.native('native.olderSecrets', () => ({}));
  bank.native('native.deleteOlderSecrets', () => true);
}
