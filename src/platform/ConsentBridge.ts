import { nativeHost } from './nativeHost';

export interface ConsentOptions {
  storageLocation: string;
  domainIdentifier: string;
  languageCode: string;
  countryCode: string;
  regionCode: string;
}

/** The consent SDK with its banner and its preference centre, both of them native views. */
export const ConsentBridge = {
  start: async (options: ConsentOptions) => (await nativeHost.call('consent.start', [options])) === true,

  shouldShowBanner: async () => (await nativeHost.call('consent.shouldShowBanner', [])) === true,
  showBanner: () => nativeHost.call('consent.showBanner', []),
  showPreferenceCenter: () => nativeHost.call('consent.showPreferenceCenter', []),

  /** 1 allowed, 0 refused, -1 not decided. */
  statusOf: (categoryId: string) => nativeHost.call('consent.statusOf', [categoryId]),

  onChange: (handler: (categoryId: string, status: number) => void) =>
    nativeHost.listen('consent.changed', ([categoryId, status]) => handler(String(categoryId), Number(status))),
};
