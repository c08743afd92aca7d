import { nativeHost } from './nativeHost';

/** The app's own native side: what no SDK with a service of its own provides. */
export const AppNativeChannel = {
  /** What the fraud check's collector knows about this device. */
  sentiqPayload: () => nativeHost.call('native.sentiqPayload', []),

  /** The first address of the first network interface; empty without a network. */
  async deviceIpAddress(): Promise<string> {
    return String((await nativeHost.call('native.deviceIpAddress', [])) ?? '');
  },
};
