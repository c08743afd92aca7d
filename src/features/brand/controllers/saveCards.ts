import type { BrandModel } from '@/core/brand/BrandModel';
import { applySelectedBrand, BrandRepository } from '@/core/brand/BrandRepository';
import { loadUserProperties } from '@/core/brand/clientProperties';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';

/** Makes these brands the cardholder's, and forgets all that the phone knows of those that are no longer among them. */
export async function saveCards(brands: readonly BrandModel[]) {
  const removed = BrandRepository.savedBrands.filter(saved => !brands.some(({ brandId }) => brandId === saved.brandId));
  // Before the new choice is saved: when the app is killed half-way, the next save still knows what is to go.
  await Promise.all(
    removed.map(({ brandId }) => {
      LocalStorageService.clearBrandData(brandId);
      return SecureStorageService.deleteBrandSecureKeys(brandId);
    }),
  );
  BrandRepository.saveBrands(brands);
  applySelectedBrand();
  await Promise.all(brands.map(({ brandId }) => loadUserProperties(brandId)));
}
