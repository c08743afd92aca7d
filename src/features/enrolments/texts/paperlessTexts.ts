import { cta, html, pageTexts, spokenText, text } from '@/content/pageTexts';

/** Texts with "fee" in their names are for brands that charge for paper statements. */
export const enrolledTexts = pageTexts('paperlessEnrolledPage', {
  title: text('enrolled-title', 'Paperless'),
  status: text('enrolled-status', 'Status: enrolled'),
  unenroll: cta('enrolled-cta-unenroll', 'Unenroll in paperless', 'Unenroll in paperless'),
  terms: cta('enrolled-cta-terms', 'Paperless terms'),
  info: text('enrolled-info', 'You may receive one more paper statement before paperless begins.'),
  feeInfo: text(
    'paperless-enrolled-info-fee-statement',
    'If you unenroll in paperless statements, a $2.99 fee may apply each month a paper statement is mailed to you. You may continue to receive other communication electronically.',
  ),
  confirmation: text('enrolled-confirmation', 'A confirmation email will be sent to'),
  consentError: text(
    'paperless-agree-error-text',
    'Oops. You have to check the box saying you agree to the paperless terms first.',
  ),
  outcomeUnknown: text(
    'paperless-outcome-unknown',
    'We don’t know yet whether your choice was saved. Please check your paperless status again later.',
  ),
});

export const notEnrolledTexts = pageTexts('paperlessnotEnrolledPage', {
  status: text('not-enrolled-status', 'Status: not enrolled'),
  enroll: cta('not-enrolled-enroll', 'Enroll in paperless', 'Continue to enroll in paperless'),
  details: html(
    'not-enrolled-details',
    '<p>Paperless reduces clutter with secure, electronic access to your monthly billing statements, payment due date reminders and other credit card account communications.</p><p>By selecting &quot;I understand and agree&quot; , and tapping &quot;Enroll in Paperless,&quot; I am authorizing Dravo Capital Bank to send me paperless billing.&nbsp;</p>',
  ),
  feeDetails: html(
    'paperless-unenrolled-info-fee-statement',
    '<p>By enrolling in paperless, you’ll avoid a $2.99 fee each month a paper statement is mailed to you.</p>',
  ),
  email: cta('not-enrolled-nag-cta-email', 'Email'),
  consent: html(
    'not-enrolled-agreement',
    '<p>I understand and agree to the <a title="E-Sign and Electronic Communications Agreement" href="/PaperlessNag.html"><br>E-Sign and Electronic Communications Agreement.</a></p>',
  ),
  unenrolledTitle: text('not_enrolled-alert-title', 'You’ve unenrolled from paperless statements'),
  unenrolled: text(
    'not_enrolled-alert-message',
    'It’s never too late to change your mind! Re-enroll to simplify your life!',
  ),
  feeUnenrolled: text(
    'paperless-enrolled-alert-info-fee-statement',
    'You can always reenroll here in  the More tab. A $2.99 fee may apply each month a paper statement is mailed to you.',
  ),
});

export const unenrollTexts = pageTexts('paperlessUnEnrollNag', {
  title: text('cancel-paperless-nag-title', 'Are you sure you’d like to unenroll in paperless statements?'),
  message: html(
    'cancel-paperless-nag-body',
    '<p>Consider keeping paperless statements for simplicity and convenience</p>',
  ),
  feeMessage: html(
    'paperless-enrolled-prompt-info-fee-statement',
    '<p>If you unenroll in paperless statements, a $2.99 fee may apply each month a paper statement is mailed to you.</p>',
  ),
  unenroll: cta('cancel-paperless-nag-cta-unenroll', 'Yes, unenroll me in paperless statements'),
  keep: cta('cancel-paperless-nag-cta-keep', 'No, stay enrolled', 'No, stay enrolled in paperless statements'),
  close: spokenText('paperless-unenroll-bottom-dialog-close-action-accessibility', 'Close'),
});

/** For the question after the sign-in. */
export const paperlessPromptTexts = pageTexts('secureHomePage', {
  title: text('paperless-nag-secure-home-title', 'Paperless statements'),
  close: spokenText('paperless-nag-secure-home-close-icon', 'Decline to enroll in paperless'),
  intro: text('paperless-statements-intro-copy', 'Receive your statement electronically every month.'),
  whyTitle: text('paperless-nag-secure-home-body-title1', 'Why go paperless?'),
  why: text(
    'paperless-nag-secure-home-body-desc1',
    'Paperless makes remembering to pay your bill a breeze. Get quick and easy access to secure electronic statements and other account communication plus email reminders sent right to your inbox each month.',
  ),
  fee: text(
    'paper-statement-fee-paperless-prompt-desc',
    'If you select Remind Me Later, a $2.99 fee may apply each month a paper statement is mailed to you.',
  ),
  termsTitle: text('paperless-nag-secure-home-body-title2', 'Paperless terms'),
  terms: html(
    'paperless-nag-secure-home-body-desc2',
    '<p>Review the <a href="/EecaTermsDialogAccountSettings.html" title="Eeca Terms Dialog Account Settings"><br>E-Sign and Electronics Terms Agreement.</a></p>',
  ),
  consent: html(
    'paperless-nag-secure-home-check-box-content',
    '<p>I understand and agree to the <a href="/EecaTermsDialogAccountSettings.html" title="Eeca Terms Dialog Account Settings"><br>E-Sign and Electronic Communications Agreement</a></p>',
  ),
  enroll: cta('paperless-nag-secure-home-primary-button-cta', 'Enroll me', 'Continue to enroll in paperless'),
  decline: cta(
    'paperless-nag-secure-home-secondary-button-cta',
    'Don’t enroll me',
    'Don’t enroll me in paperless statements',
  ),
  email: cta(
    'paperless-nag-secure-home-tertiary-button-cta',
    'Email',
    'Email a copy of terms and conditions to your email address on file',
  ),
});

export const paperlessDoneTexts = pageTexts('secureHomePage', {
  title: text('paperless-nag-secure-home-success-alert-title', 'Congrats!'),
  message: text(
    'paperless-nag-secure-home-success-alert-desc',
    'You successfully enrolled in paperless. You may still receive one more paper statement.',
  ),
  pastDueMessage: text(
    'paperless-nag-success-alert-past-due-desc',
    "You successfully enrolled in paperless. You'll continue to receive paper statements while your account is past due.",
  ),
  close: spokenText('paperless-nag-secure-home-success-alert-close-icon', 'Close the success message'),
});

export const paperlessTileTexts = pageTexts('paperlessnotEnrolledHomeTile', {
  title: text('paperless-home-tile-title', 'Enroll in paperless statements'),
  info: text('paperless-home-tile-info', 'Make managing your account simple when you go fully digital.'),
  feeInfo: html(
    'paper-statement-fee-dashboard-desc',
    '<p>Make managing your account simple by going paperless. </p>\n<p>If you’re not enrolled in paperless statements, a $2.99 fee may apply each month a paper statement is mailed to you. </p>\n',
  ),
  enroll: cta('paperless-home-tile-cta-title', 'Enroll in paperless'),
});

export const paperlessFeeTileTexts = pageTexts('registrationPage', {
  title: text('paperless-statement-tile-title', 'Enroll in paperless statements'),
});
