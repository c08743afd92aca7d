import { ApiErrorMapper } from '@/core/network/ApiErrorMapper';
import { ApiFailure } from '@/core/network/ApiFailure';
import { type Either, left, right } from '@/core/result/Either';
import { shareRunning } from '@/core/util/shareRunning';
import { fetchClientVariables } from '../clientVariables';
import { errorMessages, onboardingSlides, publicAlerts, secureAlerts } from '../contentLists';
import { contentStore } from '../contentStore';
import { remoteIconRegistry } from '../icons/RemoteIconRegistry';
import type { SubCapabilityId } from '../SubCapabilityId';
import { brandPages, globalPages, isRewardsPage } from './contentPages';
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

/** Pages that a brand can do without. */
const optionalPages: SubCapabilityId[] = [
  'accountVantel',
  'replaceCard',
  'billpayPaymentActivityDetailsPage',
  'balanceTransferHome',
  'btOfferPage',
  'noBtOfferPage',
  'balanceTransferEnterInformation',
];

/**
 * Fetches and shows the signed-in brand's content. Where a page is missing the others are there all the same, but it
 * counts as a failure.
 */
export async function prefetchSignedInContent({ withRewards = true } = {}): Promise<Either<ApiFailure, void>> {
  contentStore.clearBrandContent();
  const pages = brandPages.filter(page => withRewards || !isRewardsPage(page));
  const [answers] = await Promise.all([
    Promise.all(pages.map(page => fetchPage(page))),
    fetchClientVariables('brandSpecific'),
    secureAlerts.fetch(),
  ]);
  contentStore.loadBrandContent();
  const isComplete = answers.every((answer, index) => answer.isRight() || optionalPages.includes(pages[index]));
  return isComplete ? right(undefined) : left(new ApiFailure(ApiErrorMapper.source.glitchText));
}
