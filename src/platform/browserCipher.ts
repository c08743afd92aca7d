const ivLength = 12;
const tagLength = 16;

/**
 * The sandbox's cipher for pages: each opens what the other has sealed. Browsers load it by itself, so it must import
 * nothing; see `later.ts`.
 */
export const browserCipher: Record<string, (call: Record<string, string>) => Promise<string>> = {
  'encryption.generateKey': async () => toBase64(crypto.getRandomValues(new Uint8Array(32))),

  async 'encryption.encrypt'({ data, key }) {
    const iv = crypto.getRandomValues(new Uint8Array(ivLength));
    const text = new TextEncoder().encode(data);
    const sealed = new Uint8Array(await crypto.subtle.encrypt({ name, iv }, await importKey(key), text));
    // Browsers put the tag last.
    return toBase64([...iv, ...sealed.subarray(-tagLength), ...sealed.subarray(0, -tagLength)]);
  },

  async 'encryption.decrypt'({ encryptedData, key }) {
    const bytes = fromBase64(encryptedData);
    const iv = bytes.subarray(0, ivLength);
    const tag = bytes.subarray(ivLength, ivLength + tagLength);
    const sealed = Uint8Array.of(...bytes.subarray(ivLength + tagLength), ...tag);
    return new TextDecoder().decode(await crypto.subtle.decrypt({ name, iv }, await importKey(key), sealed));
  },
};

const name = 'AES-GCM';

const importKey = (key: string) => crypto.subtle.importKey('raw', fromBase64(key), name, false, ['encrypt', 'decrypt']);

const toBase64 = (bytes: Iterable<number>) => btoa(String.fromCharCode(...bytes));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), character => character.charCodeAt(0));
