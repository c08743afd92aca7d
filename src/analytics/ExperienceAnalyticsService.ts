import { CrashLog } from '@/core/crash/CrashLog';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { withTimeLimit } from '@/core/util/withTimeLimit';
import { ReplayBridge } from '@/platform/ReplayBridge';

/** Pages with documents and pictures that masking does not cover, under the names that the router reports. */
const excludedScreens = ['Statements Viewer', 'Card Design', '/settings/card-design'];

/** Session replay: records how people use the pages, once they have allowed it. */
export const ExperienceAnalyticsService = {
  /** Empty until the SDK has given one. */
  knownSessionId: '',

  async initialize() {
    await ReplayBridge.initialize({
      accountId: EnvironmentEndpoints.experienceAnalyticsAccountId,
      propertyId: EnvironmentEndpoints.experienceAnalyticsPropertyId,
      consent: 'none',
    });
    await ReplayBridge.excludeScreens(excludedScreens);
    await ReplayBridge.setMasking('all');
  },

  async setConsent(isAllowed: boolean) {
    await ReplayBridge.setConsent(isAllowed ? 'analyticsAndRecording' : 'none');
    if (!isAllowed) return;
    const sessionId = await ExperienceAnalyticsService.sessionId();
    if (sessionId) void CrashLog.setCustomKey('decibel_session_id', sessionId);
  },

  reportScreen(name: string) {
    ReplayBridge.reportScreen(name).catch(() => undefined);
  },

  /** Joins the reports of all services; empty when there is none within 2 s. */
  async sessionId(): Promise<string> {
    const { knownSessionId } = ExperienceAnalyticsService;
    if (knownSessionId) return knownSessionId;
    const sessionId = await withTimeLimit(ReplayBridge.sessionId(), 2000).catch(() => '');
    ExperienceAnalyticsService.knownSessionId = sessionId;
    return sessionId;
  },
};
