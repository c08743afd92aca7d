import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';

export const randomBytes = getRandomBytes;

/** In hexadecimal digits. */
export const sha512 = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA512, text);
