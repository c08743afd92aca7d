import { LocalStorageService } from '../storage/LocalStorageService';
import { SecureStorageService } from '../storage/SecureStorageService';
import { SessionService } from './SessionService';

/** Makes the phone forget who has the current card: user name, tokens and biometric sign-in. */
export async function revokeAndClearSession() {
  LocalStorageService.setBiometricEnabled(false);
  await Promise.all([
    SessionService.dropTokens({ alsoRefreshToken: true }),
    SecureStorageService.deleteUserIdHash(),
    SecureStorageService.deleteUserId(),
  ]);
}
