import { reaction } from 'mobx';
import { CrashLog } from '@/core/crash/CrashLog';
import { MonitoringBridge } from '@/platform/MonitoringBridge';
import { ReplayBridge } from '@/platform/ReplayBridge';
import { ensureSdk } from '../analyticsSdk';
import { ExperienceAnalyticsService } from '../ExperienceAnalyticsService';
import { ConsentStore, type OneTrustConsentGroup } from './ConsentStore';

/** Switches the SDKs on and off with what the person allows, now and whenever that changes. */
export function followConsent() {
  follow('functional', async isAllowed => {
    await MonitoringBridge.applyPrivacyOptions({
      dataCollectionLevel: isAllowed ? 'userBehavior' : 'off',
      crashReportingOptedIn: isAllowed,
    });
    // It cannot be stopped again; without consent it just gets nothing more to send.
    if (isAllowed) await ensureSdk();
  });

  follow('performance', async isAllowed => {
    await ReplayBridge.setConsent(isAllowed ? 'analyticsAndRecording' : 'none');
    if (!isAllowed) return;
    const sessionId = await ExperienceAnalyticsService.sessionId();
    if (sessionId) void CrashLog.setCustomKey('decibel_session_id', sessionId);
  });
}

/** Does nothing as long as no choice is known. */
function follow(group: OneTrustConsentGroup, apply: (isAllowed: boolean) => Promise<void>) {
  reaction(
    () => ConsentStore.groups?.includes(group),
    isAllowed => {
      if (isAllowed === undefined) return;
      apply(isAllowed).catch(error => CrashLog.recordError(`The consent for ${group} could not be applied`, error));
    },
    { fireImmediately: true },
  );
}
