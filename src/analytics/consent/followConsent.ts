import { reaction } from 'mobx';
import { CrashLog } from '@/core/crash/CrashLog';
import { ConsentStore, type OneTrustConsentGroup } from './ConsentStore';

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
