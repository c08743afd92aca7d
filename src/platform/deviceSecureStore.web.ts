/**
 * The browser's counterpart of the phone's store for credentials. Values lie in IndexedDB, sealed with a key that
 * scripts can use but not read. Needs localhost or https. Where the browser is told to store nothing, they last as long
 * as the page.
 */
export const deviceSecureStore = {
  async get(key: string): Promise<string | null> {
    if (await isRefused()) return unstored.get(key) ?? null;
    const sealed: SealedValue | undefined = await inStore('entries', 'readonly', entries => entries.get(key));
    if (!sealed) return null;
    const value = await crypto.subtle.decrypt(cipherFor(key, sealed.iv), await sealingKey(), sealed.data);
    return new TextDecoder().decode(value);
  },

  async set(key: string, value: string): Promise<void> {
    if (await isRefused()) return void unstored.set(key, value);
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(cipherFor(key, iv), await sealingKey(), new TextEncoder().encode(value));
    await inStore('entries', 'readwrite', entries => entries.put({ iv, data } satisfies SealedValue, key));
  },

  async delete(key: string): Promise<void> {
    if (await isRefused()) return void unstored.delete(key);
    await inStore('entries', 'readwrite', entries => entries.delete(key));
  },
};

const unstored = new Map<string, string>();

const isRefused = () =>
  openDatabase().then(
    () => false,
    () => true,
  );

interface SealedValue {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

/** A value opens only under the name it was sealed for. */
const cipherFor = (key: string, iv: Uint8Array<ArrayBuffer>) => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(key),
});

let keyInUse: Promise<CryptoKey> | undefined;

function sealingKey(): Promise<CryptoKey> {
  keyInUse ??= findOrMakeKey();
  return keyInUse;
}

async function findOrMakeKey(): Promise<CryptoKey> {
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  // Refused when there is one already, also when another tab was faster.
  await inStore('keys', 'readwrite', keys => keys.add(made, 'sealing')).catch(() => undefined);
  return inStore('keys', 'readonly', keys => keys.get('sealing'));
}

let database: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  database ??= new Promise((resolve, reject) => {
    const opening = indexedDB.open('secure-store', 1);
    opening.onupgradeneeded = () => {
      opening.result.createObjectStore('entries');
      opening.result.createObjectStore('keys');
    };
    opening.onsuccess = () => resolve(opening.result);
    opening.onerror = () => reject(opening.error);
  });
  return database;
}

async function inStore<T>(
  name: 'entries' | 'keys',
  mode: IDBTransactionMode,
  action: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  const transaction = (await openDatabase()).transaction(name, mode);
  const request = action(transaction.objectStore(name));
  return new Promise((resolve, reject) => {
    // Only a completed transaction survives a reload.
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error ?? request.error);
  });
}
