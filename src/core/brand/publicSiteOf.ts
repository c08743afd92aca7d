import type { BrandModel } from './BrandModel';
import { brandSiteFromAccountUrl } from './brandSiteFromAccountUrl';
import { defaultBrandKey } from './CurrentBrand';

/** The public site name of a brand that the cardholder has added: its chosen card leads there. */
export function publicSiteOf({ supportedCards }: BrandModel): string {
  const card = supportedCards.find(({ isSelected }) => isSelected) ?? supportedCards[0];
  return brandSiteFromAccountUrl(card?.signInUrl ?? '') ?? defaultBrandKey;
}
