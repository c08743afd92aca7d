import { CrashLog } from '@/core/crash/CrashLog';
import { withTimeLimit } from '@/core/network/http';
import { shareRunning } from '@/core/util/shareRunning';
import { ConsentBridge, type ConsentOptions } from '@/platform/ConsentBridge';
import { ConsentStore, type OneTrustConsentGroup } from './ConsentStore';

const options: ConsentOptions = {
  storageLocation: 'consent.tesselfinancial.example',
  domainIdentifier: '5c1f0e7a-93d2-4b68-a1c4-7e2d90b6f385',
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
    if (!ConsentStore.groups) void ConsentManager.showBannerIfNeeded();
    return ConsentStore.groups ?? defaultGroups;
  },

  showBannerIfNeeded: shareRunning(async () => {
    try {
      if (await ConsentBridge.shouldShowBanner()) await ConsentBridge.showBanner();
    } catch (error) {
      void CrashLog.recordError('OneTrust--- The consent banner could not be shown', error);
    }
  }),

  /** The choices that are made there arrive as changes. */
  showPreferenceCenter() {
    ConsentBridge.showPreferenceCenter().catch(error =>
      CrashLog.recordError('OneTrust--- The preference centre could not be shown', error),
    );
  },
};

async function start() {
  ConsentBridge.onChange(takeChange);
  if (!(await ConsentBridge.start(options))) {
    return CrashLog.recordError('OneTrust--- startSDK() returned false.');
  }
  if (ConsentStore.groups) return;
  const statuses = await Promise.all(Object.keys(groupOf).map(ConsentBridge.statusOf));
  const granted = Object.values(groupOf).filter((_group, index) => statuses[index] === 1);
  if (granted.length > 0) ConsentStore.add(...granted);
}

async function takeChange(categoryId: string, status: number) {
  // The choices that are being read may be older than this one.
  await ConsentManager.initialize();
  const group = groupOf[categoryId];
  if (!group) return;
  void CrashLog.log(`OneTrust--- Consent change received: categoryId=${categoryId} consentStatus=${status !== 0}`);
  // "Not decided" counts as allowed.
  if (status === 0) ConsentStore.remove(group);
  else ConsentStore.add(group);
}
