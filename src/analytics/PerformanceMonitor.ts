import { TestMode } from '@/core/environment/BuildEnvironment';
import hosts from '@/core/environment/hosts.json';
import { MonitoringBridge } from '@/platform/MonitoringBridge';
import { DebugEventLog } from './DebugEventLog';
import { ExperienceAnalyticsService } from './ExperienceAnalyticsService';
import { currentClient } from './knownUser';

/** An action that is being timed: the id that the SDK gives it. */
type OpenAction = Promise<unknown>;

/** Measures how long the bank takes to answer. Its calls never fail and nobody waits for them. */
export const PerformanceMonitor = {
  initialize: () => MonitoringBridge.start({ ...hosts.monitoring, timesRequests: !TestMode.isActive }),

  setConsent: (isAllowed: boolean) =>
    MonitoringBridge.applyPrivacyOptions({
      dataCollectionLevel: isAllowed ? 'userBehavior' : 'off',
      crashReportingOptedIn: isAllowed,
    }),

  reportNavigation(name: string) {
    MonitoringBridge.reportNavigation(name).catch(() => undefined);
  },

  /** Times a piece of work under a name: `PerformanceMonitor.timeAction('Edit Name', () => api.put(…))`. */
  async timeAction<T>(name: string, work: () => Promise<T>): Promise<T> {
    const action = PerformanceMonitor.enterAction(name);
    try {
      return await work();
    } finally {
      PerformanceMonitor.leaveAction(action);
    }
  },

  enterAction(name: string): OpenAction {
    const client = currentClient();
    const sessionId = ExperienceAnalyticsService.knownSessionId;
    const values: Record<string, string> = {
      ...(client && { client_name: client.clientName, client_division_number: client.clientDivision }),
      ...(sessionId && { medallia_session_id: sessionId }),
    };
    DebugEventLog.addEntry('Dynatrace', `actionName: \n ${name}`, values);
    for (const [key, value] of Object.entries(values)) {
      MonitoringBridge.reportValue(key, value).catch(() => undefined);
    }
    return MonitoringBridge.enterAction(name).catch(() => undefined);
  },

  leaveAction(action: OpenAction) {
    void action.then(id => id && MonitoringBridge.leaveAction(id).catch(() => undefined));
  },
};
