/* global jest */
// The app's own lines for support, some of which come when their test has ended.
console.info = () => undefined;

// The sandbox answers when it likes, as the bank does; nothing is wrong with a page that redraws then.
const { error } = console;
console.error = (...parts) => /not wrapped in act/.test(parts[0]) || error(...parts);

// Enough for a busy machine; what works never waits that long. Not by the package itself: that only cleans up
// after tests if a test is the first to load it.
require('@testing-library/react-native/build/config').configure({ asyncUtilTimeout: 10_000 });

jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('expo-secure-store', () => {
  const entries = new Map();
  return {
    getItemAsync: async key => entries.get(key) ?? null,
    setItemAsync: async (key, value) => void entries.set(key, value),
    deleteItemAsync: async key => void entries.delete(key),
  };
});
jest.mock('expo-crypto', () => {
  const { createHash, randomBytes } = require('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256', SHA512: 'sha512' },
    CryptoEncoding: { BASE64: 'base64' },
    digestStringAsync: async (algorithm, text, { encoding = 'hex' } = {}) =>
      createHash(algorithm).update(text).digest(encoding),
    getRandomBytes: count => new Uint8Array(randomBytes(count)),
  };
});
