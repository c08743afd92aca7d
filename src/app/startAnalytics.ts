import { ensureSdk } from '@/analytics/analyticsSdk';
import { ConsentManager } from '@/analytics/consent/ConsentManager';
import { followConsent } from '@/analytics/consent/followConsent';
import { describeUser } from '@/analytics/describeUser';
import { ExperienceAnalyticsService } from '@/analytics/ExperienceAnalyticsService';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { observeNavigation } from '@/navigation/observeNavigation';
import { startStep } from './startStep';

/** Lets the bank learn how its app is used, as far as people allow it. No page waits for it. */
export async function startAnalytics() {
  await Promise.all([
    startStep('performance monitoring', PerformanceMonitor.start),
    startStep('session replay', ExperienceAnalyticsService.start),
    ConsentManager.initialize(),
  ]);
  // It also reports by itself when the app comes and goes. Nothing stops it again; it just gets nothing more to send.
  followConsent('functional', async isAllowed => isAllowed && ensureSdk());
  describeUser();
  observeNavigation(name => {
    ExperienceAnalyticsService.reportScreen(name);
    PerformanceMonitor.reportNavigation(name);
  });
}
