import { sha512 } from '@/platform/crypto';

/** Tells whether the same person signs in again without comparing the user names themselves. */
export const UserIdHasher = {
  hashText: sha512,
};
