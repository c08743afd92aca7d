import { nativeHost } from './nativeHost';
import { nullError } from './nativeHostTypes';

/** The bot-protection SDK. Its tokens prove to the bank that a request comes from this app. */
export const BotProtectionBridge = {
  /** Tells it once, at start, which addresses it protects. */
  async initialize(addresses: string[]): Promise<boolean> {
    const isReady = await nativeHost.call('ImpervaServiceApi.initialize', [addresses]);
    if (typeof isReady === 'boolean') return isReady;
    throw nullError();
  },

  async getToken(address: string): Promise<string | null> {
    const token = await nativeHost.call('ImpervaServiceApi.getToken', [address]);
    return typeof token === 'string' ? token : null;
  },
};
