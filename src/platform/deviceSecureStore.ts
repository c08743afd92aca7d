import { deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store';

// No backup takes them along to another phone.
const options = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** The phone's own store for credentials: encrypted preferences or the keychain. Every call can fail. */
export const deviceSecureStore = {
  get: (key: string): Promise<string | null> => getItemAsync(allowedName(key), options),
  set: (key: string, value: string): Promise<void> => setItemAsync(allowedName(key), value, options),
  delete: (key: string): Promise<void> => deleteItemAsync(allowedName(key), options),
};

// Phones take only letters, digits, ".", "-" and "_"; nobody promises that for the keys of all brands.
const allowedName = (key: string) => key.replace(/[^\w.-]/g, character => `.${character.charCodeAt(0).toString(16)}`);
