import { runInAction } from 'mobx';
import { Platform } from 'react-native';
import { secureAlerts } from '@/content/contentLists';
import { fetchHomeContent, fetchOtherContent } from '@/content/fetching/prefetchBrandContent';
import { issuer } from '@/content/issuer';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { BrandModel } from '@/core/brand/BrandModel';
import { applySelectedBrand, BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { loadUserProperties } from '@/core/brand/clientProperties';
import hosts from '@/core/environment/hosts.json';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { brandLooks } from '@/design-system/gallery/brandLooks';
import { triedTheme } from '@/design-system/theme/useDesignTheme';
import { router } from '@/navigation/Router';
import { sandboxAddress } from '@/platform/sandboxAddress';

// What only the test build has; nothing else may import this file.

// Browser tests and the console reach pages by it that no tap leads to yet.
Object.assign(globalThis, { router });

/** The tabs of a browser are one phone, which knows one cardholder: whoever opens the app in one leaves the others. */
export const otherTabs = openTabChannel();
// Each start of the app drops the tokens of the last one, which may still be open there.
otherTabs?.postMessage('start');

function openTabChannel() {
  try {
    return Platform.OS === 'web' ? new BroadcastChannel('sign-in') : undefined;
  } catch {
    // Firefox refuses it where it may store nothing. Each tab is a phone of its own then.
    return undefined;
  }
}

/**
 * Opens a page without the way to it: `?as=jane_roe` in the address starts the app signed in, `?as=nobody` with
 * only the first steps done. `&color=yellow` shows it as the page of a yellow store, `&brand=harborhome` with that
 * store's card and words.
 */
export async function startAs() {
  const address = new URLSearchParams(globalThis.location?.search ?? '');
  const look = brandLooks[address.get('color') as keyof typeof brandLooks];
  runInAction(() => triedTheme.set(look));
  const userName = address.get('as');
  const brand = address.get('brand');
  if (!userName) return;
  LocalStorageService.setOnboardingSeen();
  LocalStorageService.saveEulaAcceptedData({});
  if (BrandRepository.selectedBrands.length === 0) {
    const brandId = brand ?? CurrentBrand.brandKey;
    const { cardName } = issuer;
    const cardArt = { _path: `/dam/tesselmobile/cards/${brandId}.svg` };
    const signInUrl = `https://${hosts.cardSites[0]}/ac/${brandId}/login`;
    const card = { cardId: brandId, cardName, accessibilityText: cardName, cardArt, signInUrl, isSelected: true };
    BrandRepository.saveBrands([BrandModel.decode({ brandId, supportedCards: [card], isSelected: true })]);
    applySelectedBrand();
  }
  const { brandKey } = CurrentBrand;
  // Whoever adds a card gets them.
  await loadUserProperties(brandKey);
  if (userName === 'nobody') return;

  const request = { method: 'POST', body: JSON.stringify({ userName, brandKey }) };
  const answer = await fetch(`${sandboxAddress}/__sandbox/tokens`, request);
  if (!answer.ok) return console.error(await answer.text());
  await SecureStorageService.saveTokens({ tokens: await answer.json() });
  // What the pages rely on once somebody has signed in.
  BrandRepository.setPrivateSiteName(CurrentBrand.publicSiteName);
  await Promise.all([
    controllerOf(SharedDataRepository).get(),
    // Journeys, which have a bank of their own, do without the bank's words unless they name a brand.
    brand || !address.has('sandbox') ? fetchHomeContent().then(fetchOtherContent) : secureAlerts.fetch(),
  ]);
  session.open();
}
