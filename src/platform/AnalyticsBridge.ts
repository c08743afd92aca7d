import { nativeHost } from './nativeHost';

/** The analytics SDK, which also follows the app's coming and going by itself. */
export const AnalyticsBridge = {
  initialize: (environmentId: string) =>
    nativeHost.call('analytics.initialize', [{ environmentId, tracksLifecycle: true }]),

  updateConfiguration: (configuration: Record<string, string>) =>
    nativeHost.call('analytics.updateConfiguration', [configuration]),

  /** Tells whether the SDK can reach its other half. */
  bridgeVersion: async () => String(await nativeHost.call('analytics.bridgeVersion', [])),

  trackState: (name: string, contextData: Record<string, string>) =>
    nativeHost.call('analytics.trackState', [name, contextData]),

  trackAction: (name: string, contextData: Record<string, string>) =>
    nativeHost.call('analytics.trackAction', [name, contextData]),

  /** Shows what is sent to the people who check it; they open the app with the link. */
  startAssuranceSession: (link: string) => nativeHost.call('analytics.startAssuranceSession', [link]),
};
