import { cta, html, image, pageTexts, spokenImage, spokenText, text } from '@/content/pageTexts';

export const registrationTexts = pageTexts('registrationPage', {
  registrationPageTitle: text('registration-page-title', 'Sign up'),
  registrationPageBackground: image('registration-page-background', 'assets/images/ui_images/dashBoardBG.png'),
  registrationPageWave: image('registration-page-wave', 'assets/images/ui_images/wave.png'),

  registrationPageUsername: text(
    'registration-page-username',
    'Username',
    'Enter a username for signing in to your account',
  ),
  uicUsernameTitle: text('uic-username-title', 'Username considerations'),
  uicUsernameTitleCopy: text('uic-username-title-copy', 'Username considerations'),
  toolTipUsername: spokenImage('tool-tip-username', 'Open for additional info about username requirements'),
  toolTipUsernameClose: spokenImage('tool-tip-username-close', 'Close additional info about username requirements'),
  registrationPagePassword: text(
    'registration-page-password',
    'Password',
    'Enter a password for signing in to your account',
  ),
  uicPasswordTitle: text('uic-password-title', 'Password considerations'),
  uicPasswordTitleCopy: text('uic-password-title-copy', 'Password considerations'),
  uicCreateNewPasswordTitle: text('uic-create-new-password-title-copy', 'Password considerations'),
  toolTipPassword: spokenImage('tool-tip-password', 'Open additional info about password requirements'),
  toolTipPasswordClose: spokenImage('tool-tip-password-close', 'Close  additional info about password requirements'),
  registrationPageEmailAddress: text('registration-page-email-address', 'Email', 'Enter your email address'),
  registrationPagePhonenumber: text('registration-page-phonenumber', 'Phone Number', 'Enter your phone number'),
  fmaPhoneNumberTooltipTitle: text('fma-phone-number-tooltip-title', 'Our contact agreement'),
  phoneNumberTooltip: text(
    'phone-number-tooltip',
    'By providing your contact information, including any cellular or other phone numbers, you agree to be contacted regarding any of your Dravo Bank or Dravo Capital Bank accounts via calls to cell phones, text messages or telephone calls, including the use of artificial or pre-recorded message calls, and calls made via automatic telephone dialing systems, or via email.',
  ),
  toolTipContacts: spokenImage('tool-tip-contacts', 'Open additional info the contact agreement'),
  toolTipContactsClose: spokenImage('tool-tip-contacts-close', 'Close additional info about the contact agreement'),

  registrationPaperlessOptionYes: text('registration-paperless-option-yes', 'Yes, send me paperless statements.'),
  registrationPaperlessOptionNo: text(
    'registration-paperless-option-no',
    'No, I want paper statements. I understand that you may charge a fee of $2.99 each month a paper billing statement is mailed to me.',
  ),
  paperlessStatementTileCheckbox: spokenText(
    'paperless-statement-tile-checkbox',
    'Uncheck the box if you prefer statements by mail',
  ),
  paperlessStatementTileContent: html(
    'paperless-statement-tile-content',
    '<p>Please send me paperless statements. I understand that I will no longer receive statements by mail.</p>\n<p>If you prefer statements by mail, then uncheck the box.</p>\n',
  ),
  esignTitle: text('esign-title', 'E-Sign and Electronic Communications Agreement'),
  esignContent: html(
    'esign-content',
    '<p>By signing up  for online access, I agree to the <a href="/EecaTermsDialogAccountSettings.html" title="Continue to review the E-Sign and Electronic Communications Agreement">E-Sign and Electronic Communications Agreement</a>.</p>',
  ),
  registrationPageAgreeCta: cta('registration-page-agree-cta', 'Agree and sign up', 'Continue to agree and sign up'),
  registrationPageCancelCta: cta('registration-page-cancel-cta', 'Cancel'),
  registrationPagePolicyAndTermsCta: cta('registration-page-policy-and-terms-cta', 'Privacy Policies & Terms'),

  registrationPageAlert: text('registration-page-alert', 'Alert'),
  registrationPageClose: cta('registration-page-close', 'Close'),
  registrationOutcomeUnknown: text(
    'registration-outcome-unknown',
    'We don’t know yet whether you’re signed up. Please try to log in with your new username.',
  ),
  registrationEecaAuthenticationSystemErrorTitle: text(
    'registration-eeca-authentication-system-error-title',
    'Oops, there’s a technical issue',
  ),
  registrationEecaAuthenticationSystemErrorMessage: html(
    'registration-eeca-authentication-system-error-message',
    '<p>We can\'t complete your registration. Please try again later. To make a payment, please go to&nbsp;<a href="https://%baseUrl%/ac/%clientName%/public/payment">our website</a>.</p>',
  ),

  registrationFireworkGif: image('registration-firework-gif', 'assets/images/ui_images/success_firework.gif'),
  registrationPageSuccessTitle: text('registration-page-success-title', "You're all set!"),
  registrationPageSuccessDesc: text(
    'registration-page-success-desc',
    'Thanks for signing up for online access! You’ll be taken to the log-in screen in a moment.',
  ),
  registrationSuccessful: text('registration-successful', 'Registration Successful'),
  accessOnlineAccount: text('access-online-account', 'You can access your online account at any time.'),
  paperlessEnrolled: text('paperless-enrolled', 'You are enrolled in Paperless'),
  paperlessElectronicStatement: text(
    'paperless-electronic-statement',
    'With paperless, you’ll get an email with access to your electronic statement instead of getting a paper bill in the mail.',
  ),
});
