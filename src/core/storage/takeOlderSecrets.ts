import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { defaultBrandKey } from '../brand/CurrentBrand';
import { isJsonObject } from '../records/json';
import { TimeoutError, withTimeLimit } from '../util/withTimeLimit';
import type { Box } from './Box';
import { BrandSecrets, type SecretChanges, type SecretName, withSecrets } from './BrandSecrets';

/**
 * Stores what the app before this one has kept in a secure store of its own, which only native code can read. That says
 * in `progress` that there is something, and nobody else is asked for it.
 */
export async function takeOlderSecrets(progress: Box) {
  if (progress.get('olderSecrets') === 'waiting') {
    await storeGivenSecrets();
    // What somebody signs out of or removes from now on must not come back, even if the older copies stay for a while.
    progress.set('olderSecrets', 'stored');
  }
  await withTimeLimit(AppNativeChannel.deleteOlderSecrets());
  progress.delete('olderSecrets');
}

async function storeGivenSecrets() {
  let answer: Promise<unknown> | undefined;
  const storing = withSecrets(async () => {
    answer = AppNativeChannel.olderSecrets();
    await storeSecrets(await withTimeLimit(answer, 3000));
  });
  await storing.catch(async error => {
    // Whoever wants to sign in has waited long enough. What comes later is stored then.
    if (!(answer && error instanceof TimeoutError)) throw error;
    const given = await withTimeLimit(answer);
    await withSecrets(() => storeSecrets(given));
  });
}

async function storeSecrets(given: unknown) {
  if (!isTexts(given)) throw new Error('The native side gave something else than older secrets');
  for (const [brandKey, older] of secretsByBrand(given)) {
    const secrets = new BrandSecrets(brandKey);
    await secrets.undoInterruptedReplace();
    const newer = await Promise.all(lastingNames.map(name => secrets.read(name)));
    // Cards that were removed have left their tokens there, but no user name.
    if (older.userId && newer.every(value => value === null)) await secrets.replace(older);
  }
}

const isTexts = (given: unknown): given is Record<string, string> =>
  isJsonObject(given) && Object.values(given).every(value => typeof value === 'string');

/** What outlasts a session. */
const lastingNames = ['userIdHash', 'userId', 'encryptionKey', 'oktaRefreshToken'] satisfies SecretName[];
const olderKey = new RegExp(`^(${lastingNames.join('|')})(_?)(.*)$`);

/** The first releases knew one brand only; later ones wrote the brand's key behind the name, and then "_" between. */
function secretsByBrand(given: Record<string, string>): Map<string, SecretChanges> {
  const brands = new Map<string, SecretChanges>();
  for (const [key, value] of Object.entries(given)) {
    const [, name, separator, brandKey] = olderKey.exec(key) ?? [];
    if (!name || !value) continue;
    const older = brands.get(brandKey || defaultBrandKey) ?? {};
    if (separator || !(name in older)) older[name as SecretName] = value;
    brands.set(brandKey || defaultBrandKey, older);
  }
  return brands;
}
