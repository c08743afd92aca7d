import { cardSelector } from '@/content/contentLists';
import { issuer } from '@/content/issuer';
import { BrandModel } from '@/core/brand/BrandModel';
import { defaultBrandKey } from '@/core/brand/CurrentBrand';

/** The bank's own card, which was the only one before the app served many. */
export function defaultSelection(): readonly BrandModel[] {
  const listed = cardSelector.value.brands.flatMap(brand => {
    const supportedCards = brand.supportedCards.map(card => ({ ...card, isSelected: card.cardId === defaultBrandKey }));
    return supportedCards.some(card => card.isSelected) ? { ...brand, supportedCards, isSelected: true } : [];
  });
  // Without the bank's list nobody may be kept from signing in.
  return listed.length > 0 ? listed : [builtIn];
}

const builtIn = BrandModel.decode({
  brandId: defaultBrandKey,
  accessibilityText: issuer.cardName,
  supportedCards: [
    { cardId: defaultBrandKey, cardName: issuer.cardName, accessibilityText: issuer.cardName, isSelected: true },
  ],
  isSelected: true,
});
