export type BiometricKind = 'face' | 'fingerprint';
