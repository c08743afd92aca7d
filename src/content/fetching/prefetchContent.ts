import { when } from 'mobx';
import { shareRunning } from '@/core/util/shareRunning';
import { cardSelector, errorMessages, onboardingSlides, publicAlerts } from '../contentLists';
import { contentStore } from '../contentStore';
import { remoteIconRegistry } from '../icons/RemoteIconRegistry';
import type { SubCapabilityId } from '../SubCapabilityId';
import { globalPages } from './contentPages';
import { fetchInTurn } from './fetchInTurn';
import { fetchPage } from './fetchPage';
import { wordsMayChange } from './wordsMayChange';

/** Brings the licence agreement up to date. A new version counts at once: the cardholder has to accept it. */
export const fetchEula = shareRunning(async () => {
  const answer = await fetchPage('eulaPage');
  answer.ifRight(() => contentStore.reloadPage('eulaPage'));
});

/** What the sign-in page shows. */
const signInPages: readonly SubCapabilityId[] = ['loginPage', 'commonIcons', 'commonDialogsAndErrors'];

/**
 * Brings everything up to date that is shown before sign-in, first what most people need who sign in at once. It never
 * fails: what does not come keeps its stored or built-in words. The icons come when they come.
 */
export const prefetchGlobalContent = shareRunning(async () => {
  void remoteIconRegistry.load();
  // Some do not wait for a sign-in to end: the alerts can close the app for maintenance, and the others say why nobody is
  // let in.
  await Promise.all([
    publicAlerts.fetch(),
    errorMessages.fetch(),
    fetchInTurn(signInPages.map(page => () => fetchPage(page))),
  ]);
  contentStore.loadGlobalContent();
  const others = globalPages.filter(page => !signInPages.includes(page));
  await fetchInTurn([
    fetchEula,
    onboardingSlides.fetch,
    ...others.map(page => () => fetchPage(page)),
    cardSelector.fetch,
  ]);
  await when(wordsMayChange.isNow);
  contentStore.loadGlobalContent();
});
