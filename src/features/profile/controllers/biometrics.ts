import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { showBiometricPrompt } from '@/components/dialogs/showBiometricPrompt';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { checkUserBiometric } from '@/core/storage/checkUserBiometric';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { LoginController } from '@/features/sign-in/controllers/LoginController';
import type { BiometricKind } from '@/platform/BiometricKind';
import { findBiometricKind } from '@/platform/findBiometricKind';
import { ProfileController } from './ProfileController';

/** By what this phone knows its owner; undefined when it does not, or when the bank lets nobody sign in so now. */
export async function usableBiometricKind(): Promise<BiometricKind | undefined> {
  return controllerOf(AlertBannerManager).androidBiometricDisabled ? undefined : findBiometricKind();
}

/**
 * Offers to sign in by face or finger, where the phone can do that, and does what the answer asks for. Await the
 * navigation before: the offer goes with its page. After a new user name or password `message` says why it comes again,
 * and the profile has to be the new one:
 *
 *     if (LocalStorageService.isBiometricEnabled) await showEnrollmentPrompt(fillText(texts.enableAgain, { … }));
 */
export async function showEnrollmentPrompt(message?: string) {
  if (!(await usableBiometricKind())) return;
  LocalStorageService.setBiometricWidgetShown(true);
  const isWanted = await showBiometricPrompt(message);
  if (isWanted) await enableBiometrics('Secure Home');
  if (isWanted === false) declineBiometrics();
}

/** Whoever does not want it is not asked again for a week. */
export function declineBiometrics() {
  LocalStorageService.saveBiometricSkippedTimestamp(Date.now());
  LocalStorageService.setBiometricEnabled(false);
}

/**
 * From now on the signed-in cardholder gets in by face or finger, if the phone finds that it is them. Otherwise nothing
 * changes, and what stands in the way has been told.
 */
export async function enableBiometrics(screenName: 'Secure Home' | 'Account Setting') {
  const { signal } = session.scope;
  const profile = await withLoader(() => controllerOf(ProfileController).profileInfo.get());
  if (!profile.isRight()) {
    return showErrorDialogWithHaptics(profile.value.message, alertTexts.loginPageAlertDialogTitle);
  }
  const { isAuthenticated } = await checkUserBiometric();
  // The phone may have asked for so long that the account was closed.
  if (!isAuthenticated || signal.aborted) return;
  await SecureStorageService.saveUserId(profile.value.username);
  LocalStorageService.setBiometricEnabled(true);
  LocalStorageService.clearBiometricSkippedTimestamp();
  AdobeAnalyticsServices.adobeTrackAction(screenName, 'Biometric Enable', { loggedIn: true });
  await controllerOf(LoginController).refreshForBrand();
}
