import { reaction } from 'mobx';
import { CrashLog } from '@/core/crash/CrashLog';
import { Box } from '@/core/storage/Box';

/** What the bank may use data for: what the app cannot do without, analytics, session replay, advertising. */
export type OneTrustConsentGroup = 'mandatory' | 'functional' | 'performance' | 'targeting';

const key = 'oneTrustConsentGroups';

/** What the person has allowed, as the phone remembers it. */
export const ConsentStore = {
  /** Undefined while no choice is known. */
  get groups(): readonly OneTrustConsentGroup[] | undefined {
    const stored = Box.open('oneTrustBox').get(key);
    const isList = Array.isArray(stored) && stored.every(name => typeof name === 'string');
    return isList ? (stored as OneTrustConsentGroup[]) : undefined;
  },

  add(...groups: OneTrustConsentGroup[]) {
    save([...(ConsentStore.groups ?? []), ...groups]);
  },

  remove(group: OneTrustConsentGroup) {
    if (ConsentStore.groups) save(ConsentStore.groups.filter(other => other !== group));
    // Analytics is on until a choice is known, so its refusal must not get lost.
    else if (group === 'functional') save(['mandatory']);
  },
};

const save = (groups: OneTrustConsentGroup[]) => Box.open('oneTrustBox').set(key, [...new Set(groups)]);

/** Switches something on and off with what the person allows, now and whenever that changes. */
export function followConsent(group: OneTrustConsentGroup, apply: (isAllowed: boolean) => Promise<unknown>) {
  reaction(
    () => ConsentStore.groups?.includes(group),
    isAllowed => {
      // No choice is known yet.
      if (isAllowed === undefined) return;
      apply(isAllowed).catch(error => CrashLog.recordError(`The consent for ${group} could not be applied`, error));
    },
    { fireImmediately: true },
  );
}
