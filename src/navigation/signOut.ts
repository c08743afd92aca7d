import { session } from '@/core/session/Session';
import { SessionService } from '@/core/session/SessionService';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { router } from './Router';

/**
 * Closes the account at once, whatever page is on show, and leads to the sign-in page. It needs no network, and
 * nothing that hangs or fails keeps the account open.
 */
export async function signOut() {
  if (!session.isOpen && !session.newToken) return;
  session.end();
  router.closeTabs();
  LocalStorageService.setWrongPasswordCount(0);
  await Promise.all([SessionService.dropTokens(), router.go('/')]);
}
