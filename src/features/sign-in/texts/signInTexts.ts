import { cta, html, image, pageTexts, spokenText, text } from '@/content/pageTexts';

export const signInTexts = pageTexts('loginPage', {
  loginHeader: text('login-header', 'Hello'),
  loginWelcomeText: text(
    'login-welcome-text',
    'Select from your saved cards and log in to manage your account on the go.',
  ),
  addOrRemoveCard: cta('add-or-remove-card', 'Add or remove cards'),
  loginContainerUsername: text('login-container-username', 'Username', 'Enter your username'),
  loginContainerPassword: text('login-container-password', 'Password', 'Enter your password'),
  useBiometrics: spokenText('login-container-password-action-semantics-android-text', 'Tap to activate Biometrics.'),
  loginCta: cta('login-cta', 'Log in', 'Log in to your account '),
  // Spelled so by the server.
  onlineAccessLinkText: cta('online-cccess-link-text', 'Set up online access'),
  loginSignupCta: cta('login-signup-cta', 'Sign up', 'Sign up for online access to your account'),
  loginRememberUsername: text(
    'login-remember-username',
    'Remember my username',
    'Check the box to remember your username next time',
  ),
  loginNotRememberUsername: spokenText(
    'login-not-remember-username',
    'Un-check the box so your username isn’t remembered',
  ),
  forgotUsernamePasswordHtmlText2: html(
    'forgot-username-password-html-text-2',
    '<p><a href="ForgotUsernamePage" title="Go to the Forgot My Username page">Forgot username / password?</a></p>',
    'Go to the Forgot username or password page',
  ),
  loginActivateCardHeader: text('login-activate-card-header', 'Activate your card'),
  loginActivateCardDesc: text('login-activate-card-desc', 'Activate your card now so you can begin using it'),
  loginPolicyAndTermsCta: cta('login-policy-and-terms-cta', 'Privacy Policies & Terms'),
  loginTryAgain: cta('login-try-again', 'Try Again'),
  loginCoinIcon: image('login-coin-icon', 'assets/images/icons/icon_coin_login.png'),
  loginBackgroundImage: image('login-background-image', 'assets/images/ui_images/login_background.png'),
  loginPageWaveImage: image('login-page-wave-image', 'assets/images/ui_images/image_waves.png'),
  loginActivateCardImage: image('login-activate-card-image', 'assets/images/ui_images/image_activate_card.png'),
  loginActivateCardImageTexture: image('login-activate-card-image-texture', 'assets/images/ui_images/texture.png'),
});

/** Of the page behind the sign-in page's own offer. */
export const cardActivationImages = pageTexts('cardActivationPage', {
  loginPageBackgroundImage: image('login-page-background-image', 'assets/images/ui_images/bg_login_full.png'),
});

export const expiredCodeTexts = pageTexts('verifyIDPage', {
  expireMfaErrorTitle: text('expire-mfa-error-title', 'Your code has expired.'),
  expireMfaErrorTitleHtml: html(
    'expire-mfa-error-title',
    'We’re taking you back to the log-in page so you can request a new code.',
  ),
});
