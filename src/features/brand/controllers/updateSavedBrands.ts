import { when } from 'mobx';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { cardSelector } from '@/content/contentLists';
import type { BrandModel } from '@/core/brand/BrandModel';
import { applySelectedBrand, BrandRepository } from '@/core/brand/BrandRepository';
import { session } from '@/core/session/Session';
import { hasChosenCard, withSelection, withSites } from './listBrands';

/**
 * Takes over what the bank's list says of the cardholder's brands by now: at the old site of a store that has moved
 * nobody can sign in.
 */
export async function updateSavedBrands() {
  // An account stays with the site at which it was opened.
  await when(() => !session.isOpen && !session.newToken && !OverlayRegistry.isBusy);
  const listed = new Map(cardSelector.value.brands.map(brand => [brand.brandId, brand]));
  const update = (saved: BrandModel) => {
    const found = listed.get(saved.brandId);
    const brand = found && withSites(found, saved);
    // A card that is listed no more keeps its site: that of another card would not know the cardholder.
    return saved.isSelected && brand && hasChosenCard(brand, saved) ? withSelection(brand, saved) : saved;
  };
  BrandRepository.saveBrands(BrandRepository.savedBrands.map(update));
  applySelectedBrand();
}
