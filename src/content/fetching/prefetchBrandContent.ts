import { when } from 'mobx';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { withTimeLimit } from '@/core/util/withTimeLimit';
import { fetchClientVariables, hasClientVariables } from '../clientVariables';
import { secureAlerts } from '../contentLists';
import { contentStore } from '../contentStore';
import type { SubCapabilityId } from '../SubCapabilityId';
import { agreements } from './agreements';
import { brandPages, isRewardsPage } from './contentPages';
import { fetchInTurn } from './fetchInTurn';
import { PageFetches } from './PageFetches';
import { wordsMayChange } from './wordsMayChange';

/** Whose words the home shows. */
const homePages: readonly SubCapabilityId[] = [
  'secureHomePage',
  'brandSpecficCommonIcons',
  'accountSettingMainPage',
  'cardLockUnlockPage',
  'balanceTransferHome',
  'paperlessnotEnrolledHomeTile',
];

/** Shows the home's words of the last time at once, and new ones when they come. Who has none of this brand waits. */
export async function showHomeContent() {
  const fetching = fetchHomeContent();
  contentStore.loadBrandContent();
  // The server need not have the other pages. Without the variables texts would name the default brand's bank.
  const isKnown = contentStore.page('secureHomePage') && hasClientVariables();
  if (!isKnown) await fetching;
}

let newHomeContent: Promise<void> = Promise.resolve();

/** For whoever asks for consent at the home: the terms may have changed since the last time. It takes 3 s at most. */
export const waitForNewHomeContent = () => newHomeContent;

/** Brings up to date what the home shows of the brand's content. After 3 s it goes on without the rest. */
export async function fetchHomeContent() {
  const { signal } = session.scope;
  const fetches = controllerOf(PageFetches);
  const show = () => showFetched(signal);
  const fetching = Promise.all([
    ...homePages.map(page => fetches.fetch(page)),
    fetchClientVariables('brandSpecific'),
    // A request of the last session may still hang.
    secureAlerts.fetchAnew(),
  ]);
  const showing = withTimeLimit(fetching.then(show), 3000);
  newHomeContent = showing.catch(() => undefined);
  // What is late shows as soon as it may.
  await showing.catch(show);
}

/**
 * Brings the brand's other content up to date, first that to which people agree: whoever opens it sooner waits for it.
 * It shows when all of it is there.
 */
export async function fetchOtherContent() {
  const { signal } = session.scope;
  const fetches = controllerOf(PageFetches);
  const hasRewards = controllerOf(SharedDataRepository).value?.accountSettings.isRewardsEnabled !== false;
  const pages = [...new Set([...Object.values(agreements).flat(), ...brandPages])].filter(
    page => !homePages.includes(page) && (hasRewards || !isRewardsPage(page)),
  );
  await fetchInTurn(pages.map(page => async () => signal.aborted || fetches.fetchOnce(page)));
  await showFetched(signal);
}

async function showFetched(signal: AbortSignal) {
  await when(wordsMayChange.isNow);
  if (!signal.aborted) contentStore.loadBrandContent();
}
