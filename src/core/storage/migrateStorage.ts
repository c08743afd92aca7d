import { secureStore } from '@/platform/secureStore';
import { BrandRepository } from '../brand/BrandRepository';
import { CurrentBrand, defaultBrandKey } from '../brand/CurrentBrand';
import { CrashLog } from '../crash/CrashLog';
import { Box } from './Box';
import { BrandSecrets, secretNames, withSecrets } from './BrandSecrets';
import { takeOlderSecrets } from './takeOlderSecrets';

const progress = Box.open('migrationBox');

/** Till then what secure storage does not have may still be on its way there from an earlier release. */
export const isStorageMigrated = () =>
  progress.get('isStorageMigrated') === true && progress.get('olderSecrets') === undefined;

/**
 * Brings what earlier releases have stored into today's form, and deletes what they kept without need: a second copy
 * of the access token, and the cardholder's address in the clear. Runs once; when it fails, the next start tries again.
 *
 * Nobody has to wait for it: whatever uses secure storage after this call gets its turn afterwards.
 */
export async function migrateStorage(): Promise<void> {
  if (isStorageMigrated()) return;
  const hasOlderSecrets = progress.get('olderSecrets') !== undefined;
  const brandKeys = [
    defaultBrandKey,
    CurrentBrand.brandKey,
    ...BrandRepository.savedBrands.map(({ brandId }) => brandId),
  ];
  try {
    const migrating = withSecrets(async () => {
      for (const brandKey of new Set(brandKeys)) await migrateSecrets(brandKey);
    });
    // At once, so that nobody gets between them.
    await Promise.all([migrating, hasOlderSecrets && takeOlderSecrets(progress)]);
    if (Box.exists('accountSharedBox')) Box.open('accountSharedBox').clear();
    progress.set('isStorageMigrated', true);
  } catch (error) {
    void CrashLog.recordError('Storage migration failed', error);
  }
}

async function migrateSecrets(brandKey: string) {
  const secrets = new BrandSecrets(brandKey);
  for (const name of secretNames) {
    // The first releases knew one brand only; later ones wrote the brand's key straight behind the name.
    const olderKeys = brandKey === defaultBrandKey ? [name, name + brandKey] : [name + brandKey];
    for (const olderKey of olderKeys) {
      const value = await secureStore.get(olderKey);
      if (!value || (await secrets.read(name)) !== null) continue;
      await secrets.write(name, value);
      await secureStore.delete(olderKey);
    }
  }
  for (const copy of ['token', `token${brandKey}`, `token_${brandKey}`]) await secureStore.delete(copy);
}
