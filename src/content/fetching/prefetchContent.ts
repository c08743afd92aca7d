import { shareRunning } from '@/core/util/shareRunning';
import { errorMessages, onboardingSlides, publicAlerts } from '../contentLists';
import { contentStore } from '../contentStore';
import { remoteIconRegistry } from '../icons/RemoteIconRegistry';
import { globalPages } from './contentPages';
import { fetchPage } from './fetchPage';

/** Brings the licence agreement up to date. A new version counts at once: the cardholder has to accept it. */
export const fetchEula = shareRunning(async () => {
  const answer = await fetchPage('eulaPage');
  answer.ifRight(() => contentStore.reloadPage('eulaPage'));
});

/**
 * Brings everything up to date that is shown before sign-in. It never fails: what does not come keeps its stored or
 * built-in words. The icons come when they come.
 */
export const prefetchGlobalContent = shareRunning(async () => {
  void remoteIconRegistry.load();
  await Promise.all([
    onboardingSlides.fetch(),
    errorMessages.fetch(),
    publicAlerts.fetch(),
    ...globalPages.map(page => fetchPage(page)),
  ]);
  contentStore.loadGlobalContent();
});
