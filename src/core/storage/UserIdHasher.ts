import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

/** Tells whether the same person signs in again without comparing the user names themselves. */
export const UserIdHasher = {
  /** In hexadecimal digits. */
  hashText: (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA512, text),
};
