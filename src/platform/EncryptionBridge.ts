import { withTimeLimit } from '@/core/util/withTimeLimit';
import { encryptionHost } from './encryptionHost';

/** The native side's own cipher: stored tokens are encrypted once more before they reach the secure store. */
export const EncryptionBridge = {
  generateKey: () => callForText('encryption.generateKey'),
  encrypt: (key: string, data: string) => callForText('encryption.encrypt', { data, key }),
  decrypt: (key: string, encryptedData: string) => callForText('encryption.decrypt', { encryptedData, key }),
};

async function callForText(channel: string, ...args: Record<string, string>[]): Promise<string> {
  // Secure storage serves one after the other: a call that hangs would keep everybody from their tokens for ever.
  const answer = await withTimeLimit(encryptionHost.call(channel, args));
  if (typeof answer !== 'string' || answer === '') throw new Error(`${channel} gave no text`);
  return answer;
}
