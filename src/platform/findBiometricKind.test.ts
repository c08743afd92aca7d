import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { findBiometricKind } from './findBiometricKind';

jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  isEnrolledAsync: async () => true,
  supportedAuthenticationTypesAsync: jest.fn(),
}));

const { FINGERPRINT, FACIAL_RECOGNITION } = AuthenticationType;

it.each([
  { kinds: [FACIAL_RECOGNITION], expected: 'face' },
  { kinds: [FINGERPRINT], expected: 'fingerprint' },
  { kinds: [FINGERPRINT, FACIAL_RECOGNITION], expected: 'fingerprint' },
])('takes sensors of the kinds $kinds for $expected', async ({ kinds, expected }) => {
  jest.mocked(supportedAuthenticationTypesAsync).mockResolvedValue(kinds);

  expect(await findBiometricKind()).toBe(expected);
});
