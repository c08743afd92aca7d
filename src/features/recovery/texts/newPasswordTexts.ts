import { cta, image, pageTexts, text } from '@/content/pageTexts';

export const createNewPasswordTexts = pageTexts('createNewPasswordPage', {
  // Spelled so by the server.
  createNewPasswordPageBackgroud: image(
    'create-new-password-page-backgroud',
    'assets/images/ui_images/dashBoardBG.png',
  ),
  createNewPasswordWaveBackground: image('create-new-password-wave-background', 'assets/images/ui_images/wave.png'),
  createNewPasswordTitle: text('create-new-password-title', 'Create a new password'),
  createNewPasswordPageDescription: text(
    'create-new-password-page-description',
    'We recommend choosing a strong password to keep your personal information safe and secure.',
  ),
  createNewPasswordPagePassword: text('create-new-password-page-password', 'Password', 'Please enter a new password'),
  passwordCreationNote: text(
    'password-creation-note',
    'Note: After resetting your password, you’ll need to re-enable biometrics found in settings.',
  ),
  saveNewPassword: cta('save-new-password', 'Save new password', 'Save your new password'),
  createNewPasswordPageCancel: cta('create-new-password-page-cancel', 'Cancel'),
  outcomeUnknown: text(
    'create-new-password-outcome-unknown',
    'We don’t know yet whether your password was changed. Please try to log in with it.',
  ),
  createNewPasswordPageAlertDialogTitle: text('create-new-password-page-alert-dialog-title', 'Alert'),
  createNewPasswordPageClose: text('create-new-password-page-close', 'Close'),
});

export const savedPasswordTexts = pageTexts('editPasswordPage', {
  enterValidPasswordError: text('enter-valid-password-error', 'Please enter a valid password.'),
  editPasswordSuccessAlertTitle: text('edit-password-success-alert-title', 'Success!'),
  editPasswordSuccessAlertDesc: text('edit-password-success-alert-desc', 'Your password has been updated.'),
});
