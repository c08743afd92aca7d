import { Platform } from 'react-native';
import { CrashLog } from '@/core/crash/CrashLog';
import hosts from '@/core/environment/hosts.json';
import { entryOf } from '@/core/records/json';
import { shareRunning } from '@/core/util/shareRunning';
import { withTimeLimit } from '@/core/util/withTimeLimit';
import { ConsentBridge, type ConsentOptions } from '@/platform/ConsentBridge';
import { ConsentStore, type OneTrustConsentGroup } from './ConsentStore';

const options: ConsentOptions = {
  ...hosts.consent,
  languageCode: 'en',
  countryCode: 'US',
  regionCode: 'CA',
};

/** The consent SDK's categories. */
const groupOf: Record<string, OneTrustConsentGroup> = {
  C0004: 'targeting',
  C0003: 'functional',
  C0002: 'performance',
  M0002: 'performance',
  C0001: 'mandatory',
};

const defaultGroups: readonly OneTrustConsentGroup[] = ['mandatory', 'functional'];

let starting: Promise<void> | undefined;

/** The person's privacy choices; the consent SDK asks for them. */
export const ConsentManager = {
  /** Starts the SDK once; whoever needs the choices waits for it. */
  initialize(): Promise<void> {
    starting ??= withTimeLimit(start()).catch(error => CrashLog.recordError(`OneTrust Exception ${error}`, error));
    return starting;
  },

  /** What is allowed now. As long as no choice is known, the SDK may ask for one. */
  async currentGroups(): Promise<readonly OneTrustConsentGroup[]> {
    await ConsentManager.initialize();
    if (ConsentStore.groups) return ConsentStore.groups;
    log(`No consent cache found; falling back to defaultGroups [${defaultGroups.join(', ')}]. Showing consent banner.`);
    void ConsentManager.showBannerIfNeeded();
    return defaultGroups;
  },

  showBannerIfNeeded: shareRunning(async () => {
    await ConsentManager.initialize();
    try {
      if (await ConsentBridge.shouldShowBanner()) await ConsentBridge.showBanner();
    } catch (error) {
      void CrashLog.recordError('OneTrust--- The consent banner could not be shown', error);
    }
  }),

  /** The choices that are made there arrive as changes. */
  async showPreferenceCenter() {
    await ConsentManager.initialize();
    try {
      await ConsentBridge.showPreferenceCenter();
    } catch (error) {
      void CrashLog.recordError('OneTrust--- The preference centre could not be shown', error);
    }
  },
};

async function start() {
  ConsentBridge.onChange(takeChange);
  const isConnected = await ConsentBridge.start(options);
  log(`Connected ${isConnected}`);
  if (!isConnected) {
    return CrashLog.recordError(
      `OneTrust--- startSDK() returned false. Consent listener will still be registered but no SDK-sourced consent was fetched. Platform: ${Platform.OS}`,
    );
  }
  if (ConsentStore.groups) return;
  const categoryIds = Object.keys(groupOf);
  const statuses = await Promise.all(categoryIds.map(ConsentBridge.statusOf));
  const granted = categoryIds.filter((_categoryId, index) => statuses[index] === 1);
  for (const categoryId of granted) {
    log(`Storing consent from SDK: ${categoryId} (${groupOf[categoryId]}) = granted`);
  }
  if (granted.length > 0) ConsentStore.add(...granted.map(categoryId => groupOf[categoryId]));
}

async function takeChange(categoryId: string, status: number) {
  // The choices that are being read may be older than this one.
  await ConsentManager.initialize();
  log(`Consent change received: categoryId=${categoryId} consentStatus=${status !== 0}`);
  const group = entryOf(groupOf, categoryId);
  if (!group) return log(`Received consent change for unrecognised categoryId: ${categoryId} — ignored`);
  // "Not decided" counts as allowed.
  if (status === 0) ConsentStore.remove(group);
  else ConsentStore.add(group);
}

const log = (message: string) => void CrashLog.log(`OneTrust--- ${message}`);
