import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { prefetchSignedInContent } from '@/content/fetching/prefetchContent';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { loadUserProperties } from '@/core/brand/clientProperties';
import { CrashLog } from '@/core/crash/CrashLog';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { SessionService } from '@/core/session/SessionService';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { DashboardShellRoutes, type SignInExtra } from '@/navigation/destinations/DashboardShellRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import type { IdentityReply } from '@/platform/OktaServiceApi';
import { showLoginError } from '../components/showLoginError';
import { findNetworkFailure } from '../data/askIdentityProvider';
import { keepBiometricsToOwner } from './biometrics';
import { LoginController } from './LoginController';

/** What is left to do when the loader has gone, such as to say what went wrong. */
export type NextStep = (() => unknown) | undefined;

/** Leads from the identity provider's yes to the open account. Call it below a loader. */
export async function openAccount(reply: IdentityReply, signIn: SignInExtra): Promise<NextStep> {
  await keepBiometricsToOwner(signIn.username);
  // Who comes in by face or finger has a refresh token already, and may get no other.
  const keepRefreshToken = signIn.loginType === 'biometric';
  if (!(await SecureStorageService.saveTokens(reply, { keepRefreshToken }))) return giveUp;
  if (!(await prepareAccount())) {
    // Nobody gets in with them, so nobody needs them any more.
    await SessionService.dropTokens();
    const networkFailure = await findNetworkFailure();
    return () => giveUp(networkFailure?.message);
  }
  await rememberUser(signIn.username);
  controllerOf(AlertBannerManager).clear();
  // Only now: whatever opens with the session may count on the account's data and content.
  session.open();
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Login Success', {
    loggedIn: true,
    loginType: signIn.loginType,
  });
  await DashboardShellRoutes.goHome(signIn);
  return undefined;
}

/** Fetches what every signed-in page needs. */
async function prepareAccount(): Promise<boolean> {
  const { brandKey, publicSiteName } = CurrentBrand;
  // The requests name the client by it; the account's own answer corrects it.
  BrandRepository.setPrivateSiteName(publicSiteName);
  const [account, hasCapabilities] = await Promise.all([
    controllerOf(SharedDataRepository).get(),
    !LocalStorageService.hasNoClientCapabilities || loadUserProperties(brandKey).then(answer => answer.isRight()),
  ]);
  if (!hasCapabilities || !account.isRight() || !account.value.privateSiteName) return false;

  const { privateSiteName, accountSettings } = account.value;
  BrandRepository.setPrivateSiteName(privateSiteName);
  const content = await prefetchSignedInContent({ withRewards: accountSettings.isRewardsEnabled });
  if (!content.isRight()) void CrashLog.recordError('AEM Called post login failed');
  return content.isRight();
}

async function rememberUser(username: string) {
  const login = controllerOf(LoginController);
  const { rememberUsername } = login;
  if (rememberUsername || LocalStorageService.isBiometricEnabled) await SecureStorageService.saveUserId(username);
  if (rememberUsername) AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Remember Device', { loggedIn: true });
  login.fill(rememberUsername ? login.username : '');
}

async function giveUp(message = technicalGlitch) {
  // What is known of the account by now must not meet the next one.
  session.end();
  await SignInRoutes.goSignIn();
  showLoginError(message);
}
