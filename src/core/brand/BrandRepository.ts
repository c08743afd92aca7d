import { isJsonObject } from '../records/json';
import { BrandModel } from './BrandModel';
import { brandBox } from './brandBox';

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
