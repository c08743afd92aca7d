import { ConsentManager } from '@/analytics/consent/ConsentManager';
import { followConsent } from '@/analytics/consent/ConsentStore';
import { describeUser } from '@/analytics/describeUser';
import { ExperienceAnalyticsService } from '@/analytics/ExperienceAnalyticsService';
import { ensureSdk } from '@/analytics/ensureSdk';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { observeNavigation } from '@/navigation/observeNavigation';
import { startStep } from './startStep';

/** Lets the bank learn how its app is used, as far as people allow it. No page waits for it. */
export async function startAnalytics() {
  await Promise.all([
    startStep('performance monitoring', startMonitoring),
    startStep('session replay', startReplay),
    ConsentManager.initialize(),
  ]);
  // It also reports by itself when the app comes and goes. Nothing stops it again; it just gets nothing more to send.
  followConsent('functional', async isAllowed => isAllowed && ensureSdk());
  describeUser();
}

async function startMonitoring() {
  await PerformanceMonitor.initialize();
  followConsent('functional', PerformanceMonitor.setConsent);
  observeNavigation(PerformanceMonitor.reportNavigation);
}

/** Nothing may be recorded before everything personal is masked and the page on show is known. */
async function startReplay() {
  await ExperienceAnalyticsService.initialize();
  observeNavigation(ExperienceAnalyticsService.reportScreen);
  followConsent('performance', ExperienceAnalyticsService.setConsent);
}
