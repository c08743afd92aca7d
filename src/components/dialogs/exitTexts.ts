import { cta, html, pageTexts, spokenCta, text } from '@/content/pageTexts';

export const registrationExitTexts = pageTexts('findMyAccountPage', {
  fmaPageExitDialogLeaveCta: cta(
    'fma-page-exit-dialog-leave-cta',
    'Leave',
    'Leave this page and return to the previous screen',
  ),
  fmaPageExitDialogStayCta: cta('fma-page-exit-dialog-stay-cta', 'Stay on page', 'Stay on registration page'),
});

export const identityExitTexts = pageTexts('verifyIDPage', {
  verifyIdPageExitDialogLeaveCta: cta(
    'verify-id-page-exit-dialog-leave-cta',
    'Leave',
    'Leave and return to Log In page',
  ),
  verifyIdPageExitDialogStayCta: cta(
    'verify-id-page-exit-dialog-stay-cta',
    'Stay on page',
    'Stay on page and continue entering your info',
  ),
});

export const missingContactTexts = pageTexts('forgotPage', {
  noPhoneOrEmailBottomSheetDialog: text('no-phone-or-email-bottom-sheet-dialog', 'Need more information'),
  noPhoneNumberDescriptionText: html(
    'no-phone-number-description-text',
    '<p>Please contact Customer Care at {{clientCsPhone}} (TDD/TTY:{{bankPhoneTddTty}})&nbsp;to confirm your phone number and email on your account.</p>\n',
  ),
  forgotPageCloseCta: spokenCta('forgot-page-close-cta', 'Close and stay on Forgot Password screen'),
});

export const logOutNoticeTexts = pageTexts('accountSettingMainPage', {
  logoutDialogTitle: text('logout-dialog-title', "We're logging you out"),
  logoutDialogueDescription: text(
    'logout-dialogue-description',
    'You will have to log back in to the app to access your account.',
  ),
  wrongPasswordMessageWhileLogout: text(
    'wrong-password-message-while-logout',
    'Sorry, that’s too many incorrect password attempts.',
  ),
});
