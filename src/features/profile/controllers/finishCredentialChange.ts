import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { fillText } from '@/content/placeholders/fillValues';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { DashboardShellRoutes } from '@/navigation/destinations/DashboardShellRoutes';
import { router } from '@/navigation/Router';
import { credentialsTexts } from '../texts/credentialsTexts';
import { showEnrollmentPrompt } from './biometrics';

/** Closes the page on which somebody has changed how they sign in. Whoever does so by face or finger sets that up anew. */
export async function finishCredentialChange(changed: 'username' | 'password', alertTitle: string, content: string) {
  const { isBiometricEnabled } = LocalStorageService;
  router.pop();
  if (isBiometricEnabled) await DashboardShellRoutes.goHome();
  controllerOf(AlertBannerManager).addAlert({ alertTitle, content });
  if (!isBiometricEnabled) return;
  const { enableBiometricsAgain } = credentialsTexts;
  await showEnrollmentPrompt(fillText(enableBiometricsAgain, { bioMetric: 'Biometric', usernameOrPassword: changed }));
}
