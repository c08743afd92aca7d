import { nativeHost } from './nativeHost';

/**
 * The performance-monitoring SDK. It times the requests to the bank by itself, and collects nothing before the person
 * has allowed it.
 */
export const MonitoringBridge = {
  start: (configuration: { applicationId: string; beaconUrl: string; timesRequests: boolean }) =>
    nativeHost.call('monitoring.start', [{ ...configuration, needsOptIn: true, reportsCrashes: true }]),

  applyPrivacyOptions: (options: { dataCollectionLevel: 'userBehavior' | 'off'; crashReportingOptedIn: boolean }) =>
    nativeHost.call('monitoring.applyPrivacyOptions', [options]),

  identifyUser: (name: string) => nativeHost.call('monitoring.identifyUser', [name]),
  reportNavigation: (name: string) => nativeHost.call('monitoring.reportNavigation', [name]),
  reportValue: (name: string, value: string) => nativeHost.call('monitoring.reportValue', [name, value]),

  /** Answers with the action's id. */
  enterAction: (name: string) => nativeHost.call('monitoring.enterAction', [name]),
  leaveAction: (id: unknown) => nativeHost.call('monitoring.leaveAction', [id]),
};
