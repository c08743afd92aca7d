import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';

/** The brand whose card the app serves; undefined until the bank has described it. */
export function currentClient() {
  if (LocalStorageService.hasNoClientCapabilities) return undefined;
  const { clientName, clientDivision, clientCardName } = LocalStorageService.readClientCapabilities();
  return { clientName, clientDivision, clientCardName };
}

/** What is known of the signed-in account. It belongs to the session: take it before you wait for anything. */
export const currentAccount = () => controllerOf(SharedDataRepository);

/** How the bank's own addresses name the account. */
export async function accountUrlName(account: SharedDataRepository): Promise<string> {
  // After a log-out it would load the next cardholder's.
  if (!account.value && session.isOpen && account === currentAccount()) await account.get();
  return account.value?.accountUrlName || 'Not available';
}
