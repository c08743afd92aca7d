import { session } from '@/core/session/Session';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { router } from './Router';

/** Closes the account, whatever page is on show, and leads to the sign-in page. */
export async function signOut() {
  session.end();
  await SecureStorageService.clearTokens();
  await router.go('/');
}
