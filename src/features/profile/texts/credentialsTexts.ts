import { pageTexts, text } from '@/content/pageTexts';

/** How people sign in, and what follows when they change that. */
export const credentialsTexts = pageTexts('editUsernamePasswordMainPage', {
  title: text('edit-username-password-title', 'Username \n& password'),
  description: text(
    'edit-username-password-desc',
    'To help protect your privacy and account security, we recommend updating your password every six months.',
  ),
  username: text('edit-username-label', 'Username', 'Continue to update your username'),
  password: text('edit-password-label', 'Password', 'Continue to update your password'),
  lastUpdated: text('edit-password-last-updated-text', 'last updated'),
  enableBiometricsAgain: text(
    // Spelled so by the server.
    'edit-username-passwrod-biometric-desc',
    'If you want to use {{bioMetric}}, you have to re-enable it after changing your {{usernameOrPassword}}.',
  ),
});
