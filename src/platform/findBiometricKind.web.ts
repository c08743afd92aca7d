import type { BiometricKind } from './BiometricKind';
import { nativeHost } from './nativeHost';

/** Browsers do not say it; the sandbox plays a phone that does. */
export async function findBiometricKind(): Promise<BiometricKind | undefined> {
  const kinds = (await nativeHost.call('native.biometricKinds', [])) as BiometricKind[];
  return kinds[0];
}
