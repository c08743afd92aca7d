import { cta, html, image, pageTexts, spokenImage, text } from '@/content/pageTexts';

export const forgotTexts = pageTexts('forgotPage', {
  forgotUsernameOrPasswordPageTitle: text('forgot-username-or-password-page-title', 'Forgot username or password'),
  forgotPasswordPageTitle: text('forgot-password-page-title', 'I forgot my password'),
  forgotUsernameOrPasswordScreenDesc: text(
    'forgot-username-or-password-screen-desc',
    'Before we can reset your password or find your username, we need to verify your account information.',
  ),
  fupFieldCreditCardText: text('fup-field-credit-card-text', 'Credit Card Account Number'),
  forgotPageCreditcardText: text(
    'forgot-page-creditcard-text',
    'Credit Card Account Number',
    'Enter your credit card account number',
  ),
  forgotPasswordCreditCardOption: text('forgot-password-credit-card-option', 'Credit Card Account Number'),
  forgotPageUsernameOption: text('forgot-page-username-option', 'Username'),
  forgotPageArrowDownIcon: spokenImage(
    'forgot-page-arrow-down-icon',
    'Enter your credit card account number or Enter your username.',
  ),
  accountNameText: text('account-name-text', 'Username', 'Enter your username'),
  forgotPageZipCodeText: text('forgot-page-zip-code-text', 'ZIP Code or Postal Code'),
  forgotPageZipCodeNotValid1: text(
    'forgot-page-zip-code-not-valid-1',
    "Please enter the primary cardholder's ZIP Code or Postal Code.",
  ),
  fupSinDescription: text('fup-sin-description', 'Social Insurance Number (SIN)'),
  fupAinDescription: text('fup-ain-description', 'Alternate Identification (AIN)'),
  fupSsnText: text('fup-ssn-text', 'Last 4 Digits of SSN'),
  fupSinText: text('fup-sin-text', 'Last 4 Digits of SIN'),
  fupAltIdText: text('fup-alt-id-text', 'Alternate Identification Number'),
  forgotPageContinueCta: cta('forgot-page-continue-cta', 'Continue'),
  forgotPageCancelCta: cta('forgot-page-cancel-cta', 'Cancel'),
  forgotPageAlertDialogTitle: text('forgot-page-alert-dialog-title', 'Alert'),
  forgotPageCloseCta: cta('forgot-page-close-cta', 'Close'),
  fupBackground: image('fup-background', 'assets/images/ui_images/dashBoardBG.png'),
  forgotPageWavesImage: image('forgot-page-waves-image', 'assets/images/ui_images/image_waves.png'),
});

export const foundYouTexts = pageTexts('foundYouPage', {
  foundYouTitle: text('found-you-title', 'Found you?'),
  foundYouPhoneNumber: html(
    'found-you-phone-number',
    'The username we have on file is listed below. If you don’t recognize this username, contact {{clientCsPhoneHtml}} for further assistance.',
  ),
  foundYouUsername: text('found-you-username', 'YOUR USERNAME IS:'),
  foundYouForgotCta: cta('found-you-forgot-cta', 'Forgot password', 'Go to Forgot My Password page'),
  foundYouContinueCta: cta('found-you-continue-cta', 'Continue to log in', 'Continue to sign in'),
  foundYouBackground: image('found-you-background', 'assets/images/ui_images/dashBoardBG.png'),
  foundYouWaveImage: image('found-you-wave-image', 'assets/images/ui_images/wave.png'),
});
