import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import type { SandboxCopy } from '../SandboxCopy';

const ivLength = 12;
const tagLength = 16;

/** Encrypts for real, so that a text opens only with the key that sealed it. */
export function addEncryption(bank: SandboxCopy) {
  bank.native('encryption.generateKey', () => randomBytes(32).toString('base64'));

  bank.native('encryption.encrypt', ({ data, key }: { data: string; key: string }) => {
    const iv = randomBytes(ivLength);
    const cipher = createCipheriv('aes-256-gcm', Buffer.from(key, 'base64'), iv);
    const sealed = Buffer.concat([cipher.update(data, 'utf8'), cipher.final()]);
    return Buffer.concat([iv, cipher.getAuthTag(), sealed]).toString('base64');
  });

  bank.native('encryption.decrypt', ({ encryptedData, key }: { encryptedData: string; key: string }) => {
    const bytes = Buffer.from(encryptedData, 'base64');
    const cipher = createDecipheriv('aes-256-gcm', Buffer.from(key, 'base64'), bytes.subarray(0, ivLength));
    cipher.setAuthTag(bytes.subarray(ivLength, ivLength + tagLength));
    return cipher.update(bytes.subarray(ivLength + tagLength), undefined, 'utf8') + cipher.final('utf8');
  });
}
