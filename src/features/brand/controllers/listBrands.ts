import { type BrandModel, brandSiteFromAccountUrl, type SupportedCardModel } from '@/core/brand/BrandModel';
import { defaultBrandKey } from '@/core/brand/CurrentBrand';
import { BuildEnvironment } from '@/core/environment/BuildEnvironment';
import { LocalStorageService } from '@/core/storage/LocalStorageService';

// Editors look at new content with the real bank behind it, before that enables new brands.
const showsAllBrands = BuildEnvironment.apiEnvironment === 'prod' && BuildEnvironment.contentEnvironment === 'uat';

/**
 * The brands to choose from: all that the app may offer, and always those that the cardholder has, with their cards
 * marked.
 */
export function listBrands(all: readonly BrandModel[], selected: readonly BrandModel[]): readonly BrandModel[] {
  const selectedById = new Map(selected.map(brand => [brand.brandId, brand]));
  const available = LocalStorageService.brandConfigs;
  const isListed = ({ brandId }: BrandModel) =>
    showsAllBrands || selectedById.has(brandId) || isBrandSupported(brandId, available);
  const unknown = selected.filter(({ brandId }) => !all.some(brand => brand.brandId === brandId));
  return [...all.filter(isListed), ...unknown]
    .map(brand => withSites(brand, selectedById.get(brand.brandId)))
    .filter(brand => brand.supportedCards.length > 0)
    .map(brand => withSelection(brand, selectedById.get(brand.brandId)));
}

/**
 * A brand of the bank's list without the cards of which it does not tell where to sign in. Whoever has one of them keeps
 * it as it was saved, or user name and password would go to another brand.
 */
export function withSites(brand: BrandModel, selected?: BrandModel): BrandModel {
  const withSite = (card: SupportedCardModel) => {
    if (brandSiteFromAccountUrl(card.signInUrl)) return card;
    const own = findChosen(card, selected);
    if (own) return { ...card, signInUrl: own.signInUrl };
    return card.cardId === defaultBrandKey ? card : [];
  };
  return { ...brand, supportedCards: brand.supportedCards.flatMap(withSite) };
}

/** A brand of the bank's list, with the cards marked that the cardholder has chosen of it. */
export function withSelection(brand: BrandModel, selected?: BrandModel): BrandModel {
  const isKnown = hasChosenCard(brand, selected);
  const isSelected = (card: SupportedCardModel, index: number) =>
    // The cardholder has one of the cards, even when the bank has made others of them.
    isKnown ? findChosen(card, selected) !== undefined : selected !== undefined && index === 0;
  return {
    ...brand,
    isSelected: selected !== undefined,
    supportedCards: brand.supportedCards.map((card, index) => ({ ...card, isSelected: isSelected(card, index) })),
  };
}

export const hasChosenCard = (brand: BrandModel, selected?: BrandModel): boolean =>
  brand.supportedCards.some(card => findChosen(card, selected));

/** The cardholder's own copy of a card. Its name is what the bank calls it now, and tells only where there is no id. */
const findChosen = ({ cardName, cardId }: SupportedCardModel, selected?: BrandModel) =>
  selected?.supportedCards.find(
    card => card.isSelected && (cardId && card.cardId ? card.cardId === cardId : card.cardName === cardName),
  );

/** Whether the app may offer a brand. Its key tells that, and also an address that holds the key. */
export const isBrandSupported = (keyOrAddress: string, available = LocalStorageService.brandConfigs): boolean =>
  available.some(({ id }) => id !== '' && keyOrAddress.includes(id));
