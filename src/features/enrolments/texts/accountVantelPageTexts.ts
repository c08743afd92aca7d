import { cta, html, image, pageTexts, spokenCta, text } from '@/content/pageTexts';

/** Many name the kind of payment protection: `fillAccountVantelType` fills it in. */
export const accountVantelPageTexts = pageTexts('accountVantel', {
  title: text('account-vantel-title', 'Account Vantel'),
  status: text('account-vantel-status', 'Status: {{statusValue}}'),
  enrolled: text('account-vantel-enrolled', 'Enrolled'),
  notEnrolled: text('account-vantel-not-enrolled', 'Not Enrolled'),
  terms: text('account-vantel-terms', 'Account Vantel terms >', 'Account Vantel Terms opens a dialog'),
  consent: html(
    'account-vantel-terms_cond',
    '<p>I understand and agree to the\nE-Sign and Electronic Communications Agreement.</p>',
  ),
  unenroll: cta('account-vantel-button-unenroll', 'Unenroll in Account Vantel'),
});

/** What has become of a change, or keeps the bank from taking one. */
export const accountVantelNewsTexts = pageTexts('accountVantel', {
  enrolledTitle: text('account-vantel-enroll-success-title', 'Congrats!'),
  enrolled: text('account-vantel-enroll-success-message', 'You are successfully enrolled in Account Vantel'),
  unenrolledTitle: text('account-vantel-unenroll-success-title', 'You’ve unenrolled from Account Vantel'),
  unenrolled: text(
    'account-vantel-unenroll-success-message',
    'Please allow up to three business days for your cancellation to be processed.',
  ),
  sorry: text('account-vantel-not-eligible-error-title', 'We’re sorry!'),
  cannotEnroll: text(
    'account-vantel-not-eligible-enroll-error-message',
    'You’re not eligible to enroll in Account Vantel at this time',
  ),
  cannotUnenroll: text(
    'account-vantel-not-eligible-unenroll-error-message',
    'You’re not eligible to cancel Account Vantel at this time',
  ),
  pendingTitle: text('account-vantel-processing-error-title', 'You’re unable to make updates right now.'),
  pending: text(
    'account-vantel-processing-error-message',
    'Your Account Vantel {{accountVantelType}} updates are being processed and may take up to 48 hours. If you’d like to make any changes, you may do so once the updates have processed.',
  ),
  outcomeUnknown: text(
    'account-vantel-outcome-unknown',
    'We don’t know yet whether your Account Vantel was changed. Please check its status again later before you try once more.',
  ),
});

export const unenrollTexts = pageTexts('accountVantel', {
  title: text('account-vantel-cancel-title', 'Are you sure you’d like to unenroll in Account Vantel?'),
  picture: image('account-vantel-close-logo', 'assets/images/icons/icon_account_vantel_close_logo.png'),
  unifiedPicture: image('account-vantel-close-logo-tessel', 'assets/images/icons/icon_account_vantel_close_logo.png'),
  consequences: html(
    'account-vantel-cancel-desc',
    '<p><b>You’ll miss out on receiving assistance for qualifying life events:</b></p> <ul><li>Involuntary job loss</li> <li>Hospitalization</li> <li>Unpaid family leave of absence</li> <li>Identity theft</li></ul>',
  ),
  unenroll: cta('account-vantel-submit-yes-enroll', 'Yes, unenroll me', 'Yes, unenroll me'),
  keep: cta('account-vantel-submit-skip-enroll', 'Keep Account Vantel'),
  spokenKeep: spokenCta('account-vantel-accessibility-keep-enroll', 'Keep Account Vantel'),
});

export const accountVantelEmailTexts = pageTexts('accountVantel', {
  agreementTitle: text('account-vantel-terms-and-conditions-title', 'E-Sign and Electronic Communications Agreement'),
  sentTitle: text('account-vantel-email-terms-success-title', 'E-Sign and Electronic Communications Agreement sent'),
  sent: html(
    'account-vantel-email-terms-success-message',
    '<p>An email has been sent to <b>{{email}}</b> containing the agreement.</p>',
  ),
  failedTitle: text('account-vantel-email-terms-error-title', "Agreement couldn't be sent"),
  failed: html(
    'account-vantel-email-terms-failure-message',
    '<p>There was an issue sending the agreement to <b>{{email}}</b>. <a href="/">Please try again.</a></p>',
  ),
});
