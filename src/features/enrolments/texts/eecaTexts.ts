import { electronicCommunicationsAgreement } from '@/content/legal/documents/electronicCommunicationsAgreement';
import { cta, html, pageTexts, spokenCta, spokenText, text } from '@/content/pageTexts';

/** The agreement under which documents come electronically. It is long: import this only where it is shown. */
export const eecaTexts = pageTexts('secureHomePage', {
  title: text('eeca-account-settings-paperless-title-text', 'E-Sign and Electronic Communications Agreement'),
  whatIsNew: html(
    'eeca-paperless-terms-desc-text1',
    `<p><b>Review the Updated Agreement</b></p>
<ul>
<li>It says which communications we may send you electronically, and how.</li>
<li>It lists what your device needs so that you can read and keep them.</li>
<li>It explains how to get paper copies and how to withdraw your consent.</li>
</ul>
<p><strong>Please scroll through the full agreement below for additional details.</strong></p>`,
  ),
  agreement: html('eeca-paperless-terms-desc-text2', electronicCommunicationsAgreement),
  email: cta('eeca-paperless-email-cta', 'Email', 'Email a copy of terms and conditions to your email address on file'),
  print: cta('eeca-successfully-sent-alert-print-terms', 'Print terms', 'Continue to print terms'),
});

/** For the question whether the agreement is accepted. */
export const eecaPromptTexts = pageTexts('secureHomePage', {
  title: text('eeca-paperless-title-text', 'Updated E-Sign and Electronic Communications Agreement'),
  close: spokenCta('eeca-paperless-remind-me-later-cta', 'Decline terms and remind me later'),
  consent: text(
    'eeca-paperless-checkbox-text',
    '<p>I understand and agree to the<br/>E-Sign and Electronic Communications Agreement.</p>',
  ),
  consentError: text(
    'eeca-paperless-checkbox-error-text',
    'Oops. To accept, you have to check the box saying you agree to the terms first.',
  ),
  accept: cta(
    'eeca-paperless-accept-terms-continue-cta',
    'Accept terms and continue',
    'Accept new terms and continue to sign in',
  ),
  closeAccepted: spokenText('eeca-success-alert-close-icon', 'Close the success message'),
  remindLater: cta('eeca-paperless-remind-me-later-cta', 'Remind me later', 'Decline terms and remind me later'),
});

export const eecaEmailTexts = pageTexts('secureHomePage', {
  sentTitle: text('eeca-email-success-alert-title', 'E-Sign and Electronic Communications Agreement sent'),
  sent: html(
    'eeca-email-success-alert-desc',
    '<p>An email has been sent to <b>{{email}}</b> containing the agreement.</p>',
  ),
  closeSent: spokenText('eeca-email-success-alert-close-icon', 'Close the success message'),
  failedTitle: text('eeca-email-failure-alert-title', "Agreement couldn't be sent"),
  failed: html(
    'eeca-email-failure-alert-desc',
    '<p>There was an issue sending the agreement to <b>{{email}}</b>. <a href="/EECAPaperlessTryAgain.html">Please try again.</a></p>',
  ),
});

/** What is said when somebody has answered. */
export const eecaAnswerTexts = pageTexts('brandSpecificCommonDialogsAndErrors', {
  acceptedTitle: text('eeca-terms-cond-success-alert-title', 'Terms and conditions accepted'),
  accepted: text(
    'eeca-terms-cond-success-alert-desc',
    'You’ve accepted the new E-sign and Electronic Communications Agreement.',
  ),
  laterTitle: text('eeca-terms-cond-remind-later-alert-title', 'Updated terms and conditions'),
  later: html(
    'eeca-terms-cond-remind-later-alert-desc',
    '<p>We’ve updated our E-Sign and Electronic Communications Agreement. <a href="/EecaTermsDialog.html" title="Continue to review the agreement">Review terms.</a></p>',
  ),
  closeLater: spokenText('eeca-terms-cond-remind-later-alert-close-icon', 'Decline terms and remind me later'),
  failedTitle: text('eeca-terms-cond-failure-alert-title', 'Terms and conditions not saved'),
  failed: text(
    'eeca-terms-cond-failure-alert-desc',
    'Sorry, we can’t perform this action right now. We’ll remind you to accept our new terms the next time you log in.',
  ),
});
