import { nativeHost } from './nativeHost';

export type ReplayConsent = 'analyticsAndRecording' | 'none';

/** The SDK that records how people use the pages, with everything masked that is typed or personal. */
export const ReplayBridge = {
  initialize: (configuration: { accountId: number; propertyId: number; consent: ReplayConsent }) =>
    nativeHost.call('replay.initialize', [configuration]),

  excludeScreens: (names: readonly string[]) => nativeHost.call('replay.excludeScreens', [names]),
  setMasking: (kind: 'all') => nativeHost.call('replay.setMasking', [kind]),
  setConsent: (consent: ReplayConsent) => nativeHost.call('replay.setConsent', [consent]),

  sessionId: async () => String((await nativeHost.call('replay.sessionId', [])) ?? ''),
  setAttribute: (name: string, value: string) => nativeHost.call('replay.setAttribute', [name, value]),
  reportScreen: (name: string) => nativeHost.call('replay.reportScreen', [name]),
};
