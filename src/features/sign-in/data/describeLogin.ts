import type { ActionDetails } from '@/analytics/ActionDetails';
import type { SignInExtra } from '@/navigation/destinations/DashboardShellRoutes';
import { findBiometricKind } from '@/platform/findBiometricKind';

export type LoginType = SignInExtra['loginType'];

/** What analytics learns of the way in which somebody signs in. */
export async function describeLogin(loginType: LoginType): Promise<ActionDetails> {
  if (loginType === 'password') return { loginType };
  const biometricType = (await findBiometricKind()) === 'face' ? 'Face ID' : 'Touch ID';
  return { loginType, biometricType };
}
