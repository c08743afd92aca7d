import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';
import { randomBytes } from '@/platform/crypto';

const letters = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';
const lettersAndDigits = `${letters}0123456789`;

/** With it the app proves that it exchanges a code which it has asked for itself (RFC 7636). */
export interface PkceGenerator {
  codeVerifier: string;
  codeChallenge: string;
  state: string;
}

export async function createPkce(): Promise<PkceGenerator> {
  const codeVerifier = randomText(128, `${lettersAndDigits}-._~`);
  const encoding = CryptoEncoding.BASE64;
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, codeVerifier, { encoding });
  const codeChallenge = digest.replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '');
  return { codeVerifier, codeChallenge, state: randomText(32, lettersAndDigits) };
}

function randomText(length: number, characters: string): string {
  // Above it the first characters would come up more often than the others.
  const fairLimit = 256 - (256 % characters.length);
  let text = '';
  while (text.length < length) {
    const [byte] = randomBytes(1);
    if (byte < fairLimit) text += characters[byte % characters.length];
  }
  return text;
}
