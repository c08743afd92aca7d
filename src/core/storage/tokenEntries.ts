import { EncryptionBridge } from '@/platform/EncryptionBridge';
import { secureStore } from '@/platform/secureStore';
import { jsonAt } from '../records/json';
import { record, text } from '../records/record';
import type { BrandSecrets, SecretChanges } from './BrandSecrets';

const IssuedTokens = record('IssuedTokens', {
  accessToken: text(),
  refreshToken: text(),
  tokenType: text(),
  expiresIn: text(),
  idToken: text(),
  scope: text(),
});

/** What to store for the identity provider's reply, encrypted under a new key. Fails when that is of no use. */
export async function entriesForTokens(reply: unknown, keptRefreshToken: string | null): Promise<SecretChanges> {
  const issued = IssuedTokens.decode(jsonAt(reply, 'tokens'));
  if (!issued.accessToken) throw new Error('The identity provider gave no access token');
  const key = await EncryptionBridge.generateKey();
  const refreshToken = issued.refreshToken || keptRefreshToken;
  return {
    encryptionKey: key,
    oktaAccessToken: await EncryptionBridge.encrypt(key, issued.accessToken),
    oktaRefreshToken: refreshToken ? await EncryptionBridge.encrypt(key, refreshToken) : null,
    ...(issued.tokenType && { oktaTokenType: issued.tokenType }),
    ...(issued.expiresIn && { oktaExpiresIn: issued.expiresIn }),
    ...(issued.idToken && { oktaIdToken: issued.idToken }),
    ...(issued.scope && { oktaScope: issued.scope }),
  };
}

export async function readToken(
  secrets: BrandSecrets,
  name: 'oktaAccessToken' | 'oktaRefreshToken',
): Promise<string | null> {
  await secrets.undoInterruptedReplace();
  const encrypted = await secrets.read(name);
  const key = encrypted && ((await secrets.read('encryptionKey')) ?? (await adoptLegacyEncryptionKey(secrets)));
  return encrypted && key ? EncryptionBridge.decrypt(key, encrypted) : null;
}

/** Puts a new refresh token in the place of a stored one, whose key it shares. */
export async function replaceRefreshToken(secrets: BrandSecrets, refreshToken: string) {
  const key = await secrets.read('encryptionKey');
  if (!key) throw new Error('There is no key for the refresh token');
  await secrets.write('oktaRefreshToken', await EncryptionBridge.encrypt(key, refreshToken));
}

/** Earlier releases kept one key for all brands; the first brand without one of its own takes it over. */
async function adoptLegacyEncryptionKey(secrets: BrandSecrets): Promise<string | null> {
  const key = await secureStore.get('encryptionKey');
  if (!key) return null;
  await secrets.write('encryptionKey', key);
  await secureStore.delete('encryptionKey');
  return key;
}
