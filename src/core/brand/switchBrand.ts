import { runInAction } from 'mobx';
import type { BrandModel } from './BrandModel';
import { BrandRepository } from './BrandRepository';
import { publicSiteOf } from './publicSiteOf';

/** Lets the app serve another brand that the cardholder has added. */
export function switchBrand(brand: BrandModel) {
  runInAction(() => {
    BrandRepository.setBrandKey(brand.brandId);
    BrandRepository.setPublicSiteName(publicSiteOf(brand));
  });
}
