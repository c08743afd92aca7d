import { AuthenticationType, isEnrolledAsync, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import type { BiometricKind } from './BiometricKind';

/** By what this phone knows its owner; undefined when it does not. */
export async function findBiometricKind(): Promise<BiometricKind | undefined> {
  try {
    if (!(await isEnrolledAsync())) return undefined;
    const kinds = await supportedAuthenticationTypesAsync();
    return kinds.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'face' : 'fingerprint';
  } catch {
    return undefined;
  }
}
