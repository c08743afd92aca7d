import { pageTexts, text } from '../pageTexts';

/** For dialogs before the sign-in. */
export const alertTexts = pageTexts('loginPage', {
  loginPageAlertDialogTitle: text('login-page-alert-dialog-title', 'Alert'),
});
