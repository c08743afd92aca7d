import { compareStructural, reaction } from 'mobx';
import { CrashLog } from '@/core/crash/CrashLog';
import { MonitoringBridge } from '@/platform/MonitoringBridge';
import { ReplayBridge } from '@/platform/ReplayBridge';
import { ConsentStore } from './consent/ConsentStore';
import { currentAccount, currentClient } from './knownUser';

type Facts = Record<string, string>;

/** Keeps crash reports, monitoring and session replay informed whose app this is; a log-out takes the name away. */
export function describeUser() {
  tell(brandFacts, CrashLog.setCustomKey);
  tell(accountFacts, (_name, value) => CrashLog.setUserIdentifier(value));
  tell(whenAllowed('functional', accountFacts), (_name, value) => MonitoringBridge.identifyUser(value));
  tell(whenAllowed('performance', replayFacts), ReplayBridge.setAttribute);
}

function brandFacts(): Facts {
  const client = currentClient();
  return client ? { clientName: client.clientName, divisionNumber: client.clientDivision } : {};
}

const accountFacts = (): Facts => ({ accountUrlName: currentAccount().value?.accountUrlName ?? '' });

function replayFacts(): Facts {
  const client = currentClient();
  const account = currentAccount().value;
  if (!client) return {};
  return {
    'Client Name': client.clientName,
    'Division Number': client.clientDivision,
    'Brand Name': client.clientName,
    'Paperless Billing Status': String(account?.accountSettings.isPaperlessOnForAccount ?? false),
    'URL Account Name': account?.accountUrlName ?? '',
  };
}

const whenAllowed = (group: 'functional' | 'performance', facts: () => Facts) => () =>
  ConsentStore.groups?.includes(group) ? facts() : {};

/** Passes each fact on at first and when it changes. */
function tell(facts: () => Facts, send: (name: string, value: string) => Promise<unknown>) {
  reaction(
    facts,
    (current, former: Facts = {}) => {
      for (const [name, value] of Object.entries(current)) {
        if (value !== former[name]) send(name, value).catch(() => undefined);
      }
    },
    { equals: compareStructural, fireImmediately: true },
  );
}
