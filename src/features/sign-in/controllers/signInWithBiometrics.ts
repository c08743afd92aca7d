import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { postUserActivityLog } from '@/core/account/postUserActivityLog';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { SessionService } from '@/core/session/SessionService';
import { checkUserBiometric } from '@/core/storage/checkUserBiometric';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { shareRunning } from '@/core/util/shareRunning';
import { withTimeLimit } from '@/core/util/withTimeLimit';
import { router } from '@/navigation/Router';
import { OktaServiceApi } from '@/platform/OktaServiceApi';
import { showLoginError, trackLoginError } from '../components/showLoginError';
import { askIdentityProvider } from '../data/askIdentityProvider';
import { biometricTexts as texts } from '../texts/biometricTexts';
import { signInTexts } from '../texts/signInTexts';
import { LoginController } from './LoginController';
import { type NextStep, openAccount } from './openAccount';

/** Opens the account of whoever has switched that on, once the phone has found that it is them. */
export async function signInWithBiometrics() {
  if ((await checkAndOpen()) === 'noKey') tellNotRecognized();
}

/** Signs in by face or finger at the start of the app. Nobody has asked for it, so it complains less. */
export async function startWithBiometrics() {
  await checkAndOpen();
}

/** Before somebody types a user name. */
export function warnOfOtherUsername() {
  showAppErrorDialog(texts.otherUsernameDescription, { title: texts.otherUsernameTitle, neutralTitle: true });
}

const checkAndOpen = shareRunning(async () => {
  const login = controllerOf(LoginController);
  const { brandKey } = CurrentBrand;
  const { location } = router;
  // No face opens anything without it.
  if (!(await login.findBiometricToken())) return 'noKey';
  login.setPhoneLooking(true);
  const { isAuthenticated, message } = await checkUserBiometric({ login: true });
  login.setPhoneLooking(false);
  // Whoever did not wait for the phone signs in by password, or has gone to another page.
  if (session.isOpen || session.newToken || OverlayRegistry.isBusy || router.location !== location) return undefined;
  // Each card has a key of its own: what the phone has found says nothing about another one.
  if (brandKey !== CurrentBrand.brandKey) return undefined;
  // What the bank says now may have come while the phone was looking.
  if (!login.canUseBiometrics) return undefined;
  if (isAuthenticated) {
    const takeNextStep = await withLoader(openWithStoredToken);
    await takeNextStep?.();
    return undefined;
  }
  // Not waited for: another card may be on a moment later.
  void SecureStorageService.readUserId().then((userId = '') => postUserActivityLog('BIOMETRICLOGINFAIL', userId));
  if (message === 'Invalid Key') {
    // The face or finger may be somebody else's now.
    LocalStorageService.setBiometricEnabled(false);
    await SessionService.dropTokens();
    return 'noKey';
  }
  await trackError();
  return undefined;
});

async function openWithStoredToken(): Promise<NextStep> {
  // Not what stands in the field: that may be empty, or begun.
  const username = await SecureStorageService.readUserId();
  const refreshToken = await SecureStorageService.getRefreshToken();
  if (username !== undefined && refreshToken) {
    const usedToken = { usedUp: refreshToken, brandKey: CurrentBrand.brandKey };
    const reply = OktaServiceApi.refreshTokens(refreshToken);
    // The identity service itself has longer, which is for renewals: here somebody waits.
    const answer = await askIdentityProvider(() => withTimeLimit(reply));
    if (!answer.isRight()) {
      void SessionService.keepOnlyRefreshToken(reply, usedToken);
      return () => showLoginError(answer.value.message, 'biometric');
    }
    const isAccepted = answer.value.resultType !== 'FAILURE';
    const signIn = { username, loginType: 'biometric', isMFALogin: false } as const;
    if (isAccepted) return openAccount(answer.value, signIn, usedToken);
  }
  void postUserActivityLog('BIOMETRICLOGINFAIL', username ?? '');
  return tellNotRecognized;
}

function tellNotRecognized() {
  void trackError();
  showAppErrorDialog(texts.notRecognizedDescription, {
    title: texts.notRecognizedTitle,
    primaryLabel: signInTexts.loginCta,
    durationMs: 200,
  });
}

const trackError = () => trackLoginError('biometric');
