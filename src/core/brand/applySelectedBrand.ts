import { BrandRepository } from './BrandRepository';
import { CurrentBrand } from './CurrentBrand';
import { switchBrand } from './switchBrand';

/**
 * Keeps to a brand that the cardholder still has: the current one if possible. Call it wherever the saved brands may
 * have changed, or user name and password go to a brand that was removed.
 */
export function applySelectedBrand() {
  const { selectedBrands } = BrandRepository;
  const brand = selectedBrands.find(({ brandId }) => brandId === CurrentBrand.brandKey) ?? selectedBrands[0];
  if (brand) switchBrand(brand);
}
