import { cta, html, image, pageTexts, spokenCta, spokenImage, spokenText, text } from '../pageTexts';

/** Dialogs, errors and their pictures that pages before and after sign-in share. */
export const commonTexts = pageTexts('commonDialogsAndErrors', {
  apiGlitchErrorMessage: text(
    'api-glitch-error-message',
    "It's not you! It's us. We're experiencing a technical issue. Our team is working to resolve this as soon as possible. Please try again later.",
  ),
  networkException: text(
    'network-exception',
    'Oops. Something went wrong. There’s a connectivity issue at the moment. Please try again later.',
  ),
  technicalGlitchError: text(
    'technical-glitch-error',
    'Due to technical difficulties, we were unable to save your preferences. Please try again.',
  ),
  connectivityFailureError: text('connectivity-failure-error', 'Oops. There was a problem.'),
  connectivityFailureDesc: text(
    'connectivity-failure-desc',
    'There’s a connectivity issue at the moment. Please try again later.',
  ),
  somethingWentWrongError: text(
    'something-went-wrong-error',
    'Something went wrong. Please try again after some time.',
  ),
  unauthorizedException: text('unauthorized-exception', 'Unauthorised Exception'),
  formatException: text('format-exception', 'Format Exception'),
  oopsTryAgain: text('oops-try-again', 'Oops, let’s try again.'),
  accountVantelTechnicalIssue: text(
    'account-vantel-technical-issue',
    'Sorry, you’re unable to enroll at this time due to a technical issue. Please try again.',
  ),
  accountVantelEnrollmentFailedTitle: text(
    'account-vantel-enrollment-failed-title',
    'Account Vantel {{accountVantelType}} enrollment failed',
  ),
  accountVantelEnrollmentFailedMessage: text(
    'account-vantel-enrollment-failed-message',
    'You’re not protected yet with Account Vantel {{accountVantelType}} because of a technical issue. To enroll, please log in and continue to the {{accountVantelType}} page via the More menu.',
  ),
  circuitBreakerDialogTitle: text('circuit-breaker-dialog-title', "It's not you! It's us."),
  circuitBreakerDialogDesc: text(
    'circuit-breaker-dialog-desc',
    "We're experiencing a technical issue. Our team is working to resolve this as soon as possible. Please try again later.",
  ),
  circuitBreakerDialogCloseAppCta: cta('circuit-breaker-dialog-close-app-cta', 'Close', 'Continue to close the app'),
  appUpdateAlertTitle: text('app-update-alert-title', 'New Update Available'),
  appUpdateCta: cta('app-update-cta', 'Update'),
  loginInputException: text(
    'login-input-exception',
    'The information you entered does not match our records, Please try again.',
  ),
  loginInvalidUsernameError: text('login-invalid-username-error', 'Please enter your username and try again.'),
  loginInvalidPasswordError: text('login-invalid-password-error', 'Please enter your password and try again.'),
  userNotFoundError: text(
    'user-not-found-error',
    'The information you entered does not match our records. Please confirm that your information is accurate and try again.',
  ),
  incorrectIdCodeError: text(
    'incorrect-id-code-error',
    'You entered an invalid code. Please check your unique ID code and try again.',
  ),
  mfaUniqueIdError: text('mfa-unique-id-error', 'Please enter the unique ID code sent to you by text or email.'),
  noInputError: text('no-input-error', 'Please enter information and try again.'),
  fieldIdNotValidErrorText: text('field-id-not-valid-error-text', 'Please enter a valid {{id}}.'),
  fmaPageCreditCardNotValid: text('fma-page-credit-card-not-valid', 'Please enter a valid credit card account number.'),
  fmaZipCodeEmptyError: text('fma-zip-code-empty-error', 'Please enter ZIP code and try again.'),
  forgotPageUsernameNotValid: text('forgot-page-username-not-valid', 'Please enter a valid username.'),
  forgotPageCreditCardNotValid: text(
    'forgot-page-credit-card-not-valid',
    'Please enter a valid credit card account number.',
  ),
  forgotPageZipCodeNotValid: text('forgot-page-zip-code-not-valid', 'Please enter a valid 5 digit ZIP code.'),
  registrationUsernameError: text('registration-username-error', 'Please enter a valid username.'),
  registrationPasswordError: text(
    'registration-password-error',
    'Your new password does not meet the requirements. Please try again.',
  ),
  registrationEmailError: text('registration-email-error', 'Please enter a valid email.'),
  registrationPhoneError: text('registration-phone-error', 'Please enter a valid phone number.'),
  accountClosedError: html(
    'account-closed-error',
    '<p>We’re sorry but this account is closed.</p>\n<p>For assistance, please contact Customer Care at&nbsp;{{clientCsPhone}} (TDD/TTY:{{bankPhoneTddTty}}).</p>\n',
  ),
  creditcardAlreadyRegisteredError: html(
    'creditcard-already-registered-error',
    '<p>This credit card account number is already registered for online access. Please register another number.</p>\n<p>Need help logging in? Go to the&nbsp;<a href="/ForgotUsernamePage.html" title="Go to the Forgot Username page">Forgot Username</a>&nbsp;or&nbsp;<a href="/ForgotPasswordPage.html" title="Go to the Forgot Password Page.">Forgot Password</a>page.</p>\n',
  ),
  pageExitDialogTitle: text('page-exit-dialog-title', 'Are you sure you want to leave this page?'),
  pageExitDialogDesc: text('page-exit-dialog-desc', 'You will have to start over if you leave this page.'),
  pageExitDialogStayCta: cta('page-exit-dialog-stay-cta', 'Stay on page'),
  pageExitDialogLeaveCta: cta('page-exit-dialog-leave-cta', 'Leave'),
  dialogCloseCta: cta('dialog-close-cta', 'Close'),
  commonDialogCloseActionAccessibility: spokenText('common-dialog-close-action-accessibility', 'Close'),
  commonCloseIconErrorMsg: spokenText('common-close-icon-error-msg', 'Close'),
  customErrorDialogCloseCta: spokenCta('custom-error-dialog-close-cta', 'Close the alert'),
  customErrorDialogBodyText: spokenText('custom-error-dialog-body-text', 'Alert {{type}}'),
  customErrorDialogCloseCta1: spokenCta('custom-error-dialog-close-cta1', 'Close alert'),
  commonErrorMsg: spokenText('common-error-msg', 'This is an error message.'),
  commonLoaderAccessibility: spokenText('common-loader-accessibility', 'Loader loading'),
  optionalFieldAccessibilityText: spokenText('optional-field-accessibilityText', 'This is optional Field'),
  alertsGeneralIcon: image('alerts-general-icon', 'assets/images/icons/icon_alert_general.png'),
  alertsBalanceTransferIcon: image(
    'alerts-balance-transfer-icon',
    'assets/images/icons/icon_alert_balance_transfer.png',
  ),
  alertsActionRequiredIcon: image('alerts-action-required-icon', 'assets/images/icons/icon_alert_action_required.png'),
  logoutDialogLogoutIcon: image('logout-dialog-logout-icon', 'assets/images/icons/logout_icon.png'),
  logoutIconClose: spokenImage('logout-icon-close', 'Close log out dialog'),
});
