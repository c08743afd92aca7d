import { secureStore } from '@/platform/secureStore';
import { CurrentBrand, defaultBrandKey } from '../brand/CurrentBrand';
import { parseJson } from '../records/json';
import { wait } from '../util/wait';
import { TimeoutError } from '../util/withTimeLimit';

/** All that the secure store holds for a brand. Nothing reads the last five: they come from earlier releases. */
export const secretNames = [
  'sessionId',
  'userId',
  'userIdHash',
  'cashbackHeader',
  'loginCookie',
  'userPreferenceCookie',
  'encryptionKey',
  'oktaAccessToken',
  'oktaRefreshToken',
  'oktaTokenType',
  'oktaExpiresIn',
  'oktaIdToken',
  'oktaScope',
  'beforeInterruption',
  'unclearPayment',
  'token',
  'refreshToken',
  'loginHeader',
  'authCookie',
  'cookieLastSaved',
] as const;
export type SecretName = (typeof secretNames)[number];

/** New values by name; null deletes. */
export type SecretChanges = { [name in SecretName]?: string | null };

/** The secrets of one brand, whatever brand the cardholder switches to meanwhile. */
export class BrandSecrets {
  constructor(private readonly brandKey: string) {}

  read(name: SecretName): Promise<string | null> {
    return tryTwice(() => secureStore.get(this.keyOf(name)));
  }

  async write(name: SecretName, value: string) {
    await brandsWithSecrets.add(this.brandKey);
    await secureStore.set(this.keyOf(name), value);
  }

  /** Tries all of them, even when one cannot be deleted. */
  async delete(...names: SecretName[]) {
    await Promise.all(names.map(name => tryTwice(() => secureStore.delete(this.keyOf(name)))));
  }

  async apply(changes: SecretChanges) {
    for (const [name, value] of Object.entries(changes) as [SecretName, string | null][]) {
      await (value === null ? this.delete(name) : this.write(name, value));
    }
  }

  /** Changes entries that are of use only together: all of them or, even when the app is killed half-way, none. */
  async replace(changes: SecretChanges) {
    const former: SecretChanges = {};
    for (const name of Object.keys(changes) as SecretName[]) {
      former[name] = await this.read(name).catch(nullIfLost);
    }
    await this.write('beforeInterruption', JSON.stringify(former));
    try {
      await this.apply(changes);
      await this.delete('beforeInterruption');
    } catch (error) {
      await this.undoInterruptedReplace();
      throw error;
    }
  }

  async undoInterruptedReplace() {
    const former = await this.read('beforeInterruption').catch(nullIfLost);
    if (former === null) return;
    await this.apply(changesIn(former));
    await this.delete('beforeInterruption');
  }

  async deleteAll() {
    // Earlier releases knew one brand only and wrote its entries without a key.
    const olderKeys = this.brandKey === defaultBrandKey ? secretNames : [];
    await Promise.all([this.delete(...secretNames), ...olderKeys.map(secureStore.delete)]);
  }

  private keyOf(name: SecretName) {
    return `${name}_${this.brandKey}`;
  }
}

/** An error may be gone a moment later, as while a phone is being unlocked. Who has waited in vain does not wait twice. */
async function tryTwice<T>(call: () => Promise<T>): Promise<T> {
  try {
    return await call();
  } catch (error) {
    if (error instanceof TimeoutError) throw error;
    await wait(300);
    return call();
  }
}

/** What cannot be read is lost and must not stand in the way of a new sign-in. What comes too late may well be there. */
export function nullIfLost(error: unknown): null {
  if (error instanceof TimeoutError) throw error;
  return null;
}

/** None in a text that is damaged: it would keep everybody from signing in to this card. */
function changesIn(json: string): SecretChanges {
  try {
    return parseJson(json) as SecretChanges;
  } catch {
    return {};
  }
}

const listKey = 'brandKeys';
let list: readonly string[] | undefined;

/**
 * The brands for which the secure store may hold something. Phones cannot list their secure entries, and an iPhone
 * keeps them when the app is deleted, so the list lies among them.
 */
export const brandsWithSecrets = {
  async all(): Promise<readonly string[]> {
    try {
      list ??= ((await tryTwice(() => secureStore.get(listKey))) ?? '').split('\n').filter(Boolean);
      return list;
    } catch (error) {
      return nullIfLost(error) ?? [];
    }
  },

  async add(brandKey: string) {
    const known = await brandsWithSecrets.all();
    if (known.includes(brandKey)) return;
    const extended = [...known, brandKey];
    await secureStore.set(listKey, extended.join('\n'));
    list = extended;
  },

  async clear() {
    await secureStore.delete(listKey);
    list = undefined;
  },
};

let last: Promise<unknown> = Promise.resolve();

/**
 * Lets a piece of work use a brand's secrets. One piece runs after the other: a token read in the middle of a save
 * would meet a key that does not fit.
 */
export function withSecrets<T>(
  work: (secrets: BrandSecrets) => Promise<T>,
  brandKey = CurrentBrand.brandKey,
): Promise<T> {
  const result = last.then(() => work(new BrandSecrets(brandKey)));
  last = result.catch(() => undefined);
  return result;
}
