import { AuthenticationType, isEnrolledAsync, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import type { BiometricKind } from './BiometricKind';

/** By what this phone knows its owner; undefined when it does not. */
export async function findBiometricKind(): Promise<BiometricKind | undefined> {
  try {
    if (!(await isEnrolledAsync())) return undefined;
    const kinds = await supportedAuthenticationTypesAsync();
    // Android phones tell what sensors they have, not which one their owner uses: with both it is mostly the finger.
    const hasFinger = kinds.includes(AuthenticationType.FINGERPRINT);
    return kinds.includes(AuthenticationType.FACIAL_RECOGNITION) && !hasFinger ? 'face' : 'fingerprint';
  } catch {
    return undefined;
  }
}
