import { nativeHost } from './nativeHost';

const tell = (channel: string) => void nativeHost.call(channel, []).catch(() => undefined);

/** Browsers cannot do it; the sandbox plays a phone that can. */
export const screenBrightness = {
  raise: () => tell('native.raiseBrightness'),
  restore: () => tell('native.restoreBrightness'),
};
