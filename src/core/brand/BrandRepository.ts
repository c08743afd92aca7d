import { runInAction } from 'mobx';
import { isJsonObject } from '../records/json';
import { BrandModel, publicSiteOf } from './BrandModel';
import { brandBox, CurrentBrand } from './CurrentBrand';

/** The brands that the cardholder has added, and the switch between them; `CurrentBrand` tells which one is on. */
export const BrandRepository = {
  /** In the order in which they were saved. */
  get savedBrands(): readonly BrandModel[] {
    const saved = brandBox.get('clientNames');
    return Array.isArray(saved) ? saved.filter(isJsonObject).map(BrandModel.decode) : [];
  },

  get selectedBrands(): readonly BrandModel[] {
    return BrandRepository.savedBrands.filter(brand => brand.isSelected);
  },

  saveBrands(brands: readonly BrandModel[]) {
    brandBox.set('clientNames', brands.map(BrandModel.encode));
  },

  setBrandKey(brandKey: string) {
    brandBox.set('brand', brandKey);
  },

  setPrivateSiteName(name: string) {
    brandBox.set('privateSiteName', name);
  },

  setPublicSiteName(name: string) {
    brandBox.set('publicSiteName', name);
  },
};

/** Lets the app serve another brand that the cardholder has added. */
export function switchBrand(brand: BrandModel) {
  const site = publicSiteOf(brand);
  runInAction(() => {
    // Until an account of this brand names another.
    if (site !== CurrentBrand.publicSiteName) BrandRepository.setPrivateSiteName(site);
    BrandRepository.setBrandKey(brand.brandId);
    BrandRepository.setPublicSiteName(site);
  });
}

/**
 * Keeps to a brand that the cardholder still has: the current one if possible. Call it wherever the saved brands may
 * have changed, or user name and password go to a brand that was removed.
 */
export function applySelectedBrand(selectedBrands = BrandRepository.selectedBrands) {
  const brand = selectedBrands.find(({ brandId }) => brandId === CurrentBrand.brandKey) ?? selectedBrands[0];
  if (brand) switchBrand(brand);
}
