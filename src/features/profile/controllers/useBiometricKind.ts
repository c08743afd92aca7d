import { useEffect, useState } from 'react';
import type { BiometricKind } from '@/platform/BiometricKind';
import { usableBiometricKind } from './biometrics';

/** For views: by what this phone knows its owner, once that is known. */
export function useBiometricKind(): BiometricKind | undefined {
  const [kind, setKind] = useState<BiometricKind>();
  useEffect(() => void usableBiometricKind().then(setKind), []);
  return kind;
}
