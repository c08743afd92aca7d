import { CrashLog } from '@/core/crash/CrashLog';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { withTimeLimit } from '@/core/network/http';
import { ReplayBridge } from '@/platform/ReplayBridge';

/** Pages with documents and pictures that masking does not cover, under the names that the router reports. */
const excludedScreens = ['Statements Viewer', 'Card Design', '/settings/card-design'];

let knownSessionId = '';

/** Session replay: records how people use the pages, once they have allowed it. */
export const ExperienceAnalyticsService = {
  async initialize() {
    try {
      await ReplayBridge.initialize({
        accountId: EnvironmentEndpoints.experienceAnalyticsAccountId,
        propertyId: EnvironmentEndpoints.experienceAnalyticsPropertyId,
        consent: 'none',
      });
      await ReplayBridge.excludeScreens(excludedScreens);
      await ReplayBridge.setMasking('all');
    } catch (error) {
      void CrashLog.recordError('Session replay did not start', error);
    }
  },

  /** Joins the reports of all services; empty when there is none within 2 s. */
  async sessionId(): Promise<string> {
    knownSessionId ||= await withTimeLimit(ReplayBridge.sessionId(), 2000).catch(() => '');
    return knownSessionId;
  },
};
