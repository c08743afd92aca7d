import { cta, html, image, pageTexts, spokenCta, spokenText, text } from '@/content/pageTexts';

/** Many name the kind of payment protection: `fillAccountVantelType` fills it in. */
export const accountVantelOfferTexts = pageTexts('accountVantel', {
  logo: image('account-vantel-enroll-logo', 'assets/images/icons/icon_enroll_account_vantel_logo.png'),
  title: text('account-vantel-enroll-title', 'Enroll in Account Vantel {{accountVantelType}}'),
  learnMore: cta('account-vantel-learn-more', 'Learn More', 'Learn More about enroll in account vantel'),
  cancel: cta('account-vantel-cancel', 'Cancel'),
  spokenCancel: spokenCta('account-vantel-accessibility-cancel', 'Cancel and return to the dashboard '),
  close: spokenText('account-vantel-accessibility-close', 'Close the dialog '),
  enroll: cta('account-vantel-button-enroll', 'Enroll in Account Vantel'),
  notNow: text('account-vantel-not-now', 'Not Now', 'Not now and decline Account Vantel'),
  consentError: text(
    'account-vantel-checkbox-error',
    'Oops. You have to check the box saying you agree to the Account Vantel terms first.',
  ),
});

export const preloginEnrolledTexts = pageTexts('cardActivationPage', {
  title: text('account-vantel-enroll', 'You are enrolled in Account Vantel {{accountVantelType}}'),
});

export const preloginTermsTexts = pageTexts('accountVantel', {
  title: text(
    'account-vantel-enroll-title-pre-login',
    'Enroll in optional Account Vantel {{accountVantelType}} before you finish?',
  ),
  consent: html(
    'account-vantel-terms_cond-pre-login',
    '<p><b>I understand and agree to the E-Sign and Electronic Communications Agreement. By selecting ‘Enroll in Account Vantel’, I sign electronically as of today’s date and acknowledge the Account Vantel {{accountVantelType}} terms and disclosure statement.</b></p>',
  ),
  outcomeUnknown: text(
    'account-vantel-outcome-unknown-pre-login',
    'We don’t know yet whether you’re enrolled in Account Vantel {{accountVantelType}}. Please log in and check its page via the More menu before you try again.',
  ),
});
