import { cta, html, image, pageTexts, text } from '@/content/pageTexts';

export const findMyAccountTexts = pageTexts('findMyAccountPage', {
  findMyAccountSignUp: text('find-my-account-sign-up', 'Sign up'),
  fmaScreenDesc: text(
    'fma-screen-desc',
    'Setting up access should only take a few minutes. Then you’ll be on your way to managing your account easily.',
  ),
  fmaPageCreditcardText: text('fma-page-creditcard-text', 'Credit Card Number'),
  zipCodeText: text('zip-code-text', 'Zip Code or Postal Code'),
  ssnDescription: text('ssn-description', 'Social Security Number (SSN)'),
  sinDescription: text('sin-description', 'Social Insurance Number (SIN)'),
  ainDescription: text('ain-description', 'Alternate Identification (AIN)'),
  fupSsnDescription: text('fup-ssn-description', 'Social Security Number (SSN)'),
  fmaDropDownTooltipTitle: text('fma-drop-down-tooltip-title', 'Why do I need this?'),
  fmaDropDownTooltipContent: html(
    'fma-drop-down-tooltip-content',
    '<p>To protect your privacy, we use your Social Security Number (SSN), Social Insurance Number (SIN) or Alternate Identification Number (AIN) to verify your identity. Please enter the form of identification you used when you applied for your account.</p>',
  ),
  fmaPageZipCodeNotValid2: text(
    'fma-page-zip-code-not-valid2',
    "Please enter the primary cardholder's ZIP Code or Postal Code.",
  ),
  fmaPageAlertDialogTitle: text('fma-page-alert-dialog-title', 'Alert'),
  fmaPrimaryClose: text('fma-primary-close', 'Close'),
  fmaPageContinueText: cta('fma-page-continue-text', 'Continue', 'Continue to sign up for account registration'),
  fmaPageCancel: cta('fma-page-cancel', 'Cancel', 'Cancel and continue to log in screen'),
  fmaTermsConditions: cta('fma-terms-conditions', 'Privacy Policies & Terms'),
  fmaBackground: image('fma-background', 'assets/images/ui_images/dashBoardBG.png'),
  fmaTandBackground: image('fma-tand-background', 'assets/images/ui_images/wave.png'),
});
