import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { sha512 } from '@/platform/crypto';

// Many sign in again when nobody knows whether they have paid, and would pay twice. The phone keeps when that was and a
// digest of who it was, and nothing of the payment.

const memoryMs = 10 * 60_000;

export async function rememberUnclearPayment() {
  const { signal } = session.scope;
  const payer = await digestOfUser();
  if (payer) await SecureStorageService.saveUnclearPayment(`${Date.now()} ${payer}`);
  // After a log-out it is not sent.
  if (signal.aborted) await SecureStorageService.deleteUnclearPayment();
}

/**
 * For how long the signed-in cardholder may still have paid in an earlier session; 0 when there is no doubt, undefined
 * when the phone does not say in time.
 */
export async function recallUnclearPayment(): Promise<number | undefined> {
  const stored = await SecureStorageService.readUnclearPayment();
  if (stored === undefined) return undefined;
  const [time, payer] = stored.split(' ');
  if (!payer) return 0;
  const ageMs = Date.now() - Number(time);
  // The phone's clock may have been changed.
  const isOver = ageMs < 0 || ageMs >= memoryMs;
  if (isOver) await SecureStorageService.deleteUnclearPayment();
  return isOver || payer !== (await digestOfUser()) ? 0 : memoryMs - ageMs;
}

/** Empty while nobody knows who is signed in. */
async function digestOfUser(): Promise<string> {
  const name = controllerOf(SharedDataRepository).value?.accountUrlName;
  return name ? sha512(name) : '';
}
