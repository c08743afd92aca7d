import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { NativeHostError } from '@/platform/nativeHostTypes';
import { flag, type RecordOf, record, text } from '../records/record';
import { BiometricKeys } from './BoxNames';

const BiometricCheckResult = record('BiometricCheckResult', {
  isAuthenticated: flag(),
  /** "Invalid Key" when the phone has got other faces or fingers since this was switched on. */
  message: text(),
});
export type BiometricCheckResult = RecordOf<typeof BiometricCheckResult>;

/** Lets the phone check face or fingerprint, to sign in or to switch that on. Whatever fails is a "no". */
export async function checkUserBiometric({ login = false } = {}): Promise<BiometricCheckResult> {
  try {
    const reply = await AppNativeChannel.checkUserBiometric({ key: BiometricKeys.refreshTokenKey(), login });
    return BiometricCheckResult.decode(reply);
  } catch (error) {
    console.info(`checkBiometric: ${error}`);
    const message = error instanceof NativeHostError ? 'PlatformException' : String(error);
    return { ...BiometricCheckResult.empty, message };
  }
}
