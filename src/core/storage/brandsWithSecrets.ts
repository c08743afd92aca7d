import { secureStore } from '@/platform/secureStore';

const listKey = 'brandKeys';
let list: readonly string[] | undefined;

/**
 * The brands for which the secure store may hold something. Phones cannot list their secure entries, and an iPhone
 * keeps them when the app is deleted, so the list lies among them.
 */
export const brandsWithSecrets = {
  async all(): Promise<readonly string[]> {
    try {
      list ??= ((await secureStore.get(listKey)) ?? '').split('\n').filter(Boolean);
      return list;
    } catch {
      // A damaged list must not keep anybody from signing in.
      return [];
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
