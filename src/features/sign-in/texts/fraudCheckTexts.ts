import { issuer } from '@/content/issuer';
import { cta, html, pageTexts, text } from '@/content/pageTexts';

/** The page that offers to send a link to the cardholder's phone. */
export const verifyIdentityTexts = pageTexts('identityaccessmanagementActivation', {
  title: text('sentiq-modal-overlay-verification-header-text-block', 'Verify your identity to continue'),
  description: html(
    'sentiq-modal-overlay-verification-text-block',
    '<p>By proceeding, you will receive a one-time security link to your mobile number ending in {{clientLastFourDigitPhone}}. Message and data rates apply.</p>\n',
    'By proceeding, you will receive a one-time security link to your mobile number ending in {{clientLastFourDigitPhone}}. Message and data rates apply.',
  ),
  help: html(
    'sentiq-modal-overlay-help-text-block',
    '<p><b>Need help? </b>Please call us at&nbsp;<a title="Select to call" href="tel:/clientCsPhone">{{clientCsPhone}}</a> (TDD/TTY: <a title="Select to call" href="tel:/bankPhoneTddTty">{{bankPhoneTddTty}}</a>) for help.</p>',
  ),
  disclosure: html(
    'sentiq-disclosure-text-block',
    `<p>You authorize your wireless carrier to use or disclose information about your wireless account and your wireless device, if available, to ${issuer.bankName} or its service provider for the duration of your business relationship, solely to help them identify you or your wireless device and to prevent fraud.<br>Review our <a title="Privacy Policy" href="/TermsAndConditions.html">Privacy Policy</a> to see how we treat your data.</p>`,
  ),
  sendLink: cta('send-verification-link-cta', 'Send verification link'),
  cancel: cta('cancel-button-sentiq-cta', 'Cancel'),
});

/** The page that waits until the link has been opened. */
export const verifyIdentityWaitingTexts = pageTexts('identityaccessmanagementWaiting', {
  title: text(
    'sentiq-modal-overlay-identity-verification-waiting-page-header-text-block',
    'Did you get a text from us?',
  ),
  description: text(
    'sentiq-modal-overlay-identity-verification-waiting-page-desc-text1',
    'You should receive it soon.',
  ),
  step1: html(
    'sentiq-modal-overlay-identity-verification-waiting-page-desc-text-step1',
    '<p>Look for a text to your mobile number ending in {{clientLastFourDigitPhone}}.</p>',
    'Look for a text to your mobile number ending in {{clientLastFourDigitPhone}}',
  ),
  step2: html(
    'sentiq-modal-overlay-identity-verification-waiting-page-desc-text-step2',
    '<p>Select the link to verify your number. The link will expire in <b>5 minutes.</b></p>',
  ),
  step3: html('sentiq-modal-overlay-identity-verification-waiting-page-desc-text-step3', '<p>Return to this page.</p>'),
  help: html(
    'sentiq-modal-overlay-identity-verification-waiting-page-need-help-desc',
    '<p>Didn’t get the text message? You can request a <a href="/SmsNewLink.html">new link</a>.</p><p><b>Need help?</b> Please call us at&nbsp;<a title="Select to call" href="/clientCsPhone.html">{{clientCsPhone}}</a> (TDD/TTY: <a title="Select to call" href="/bankPhoneTddTty.html">{{bankPhoneTddTty}}</a>) for help.</p>',
  ),
});

/** The page that offers a new link when the first one has expired. */
export const linkExpiredTexts = pageTexts('sentiqResendSMSManagement', {
  title: text('sentiq-resend-sms-header-text', 'Oops, your link expired'),
  description: text('sentiq-resend-sms-header-text-desc', 'Send a new link to continue'),
  resendLink: cta('sentiq-resend-sms-button-cta', 'Resend Link'),
  cancel: cta('sentiq-cancel-sms-button-cta', 'Cancel'),
});

/** What becomes of the links that were asked for. */
export const sentLinkTexts = pageTexts('commonDialogsAndErrors', {
  newLinkTitle: text('sentiq-sms-resend-success-header-text', 'New link sent'),
  newLinkDescription: text('sentiq-sms-resend-success-exceed-text-desc', 'We texted you a new link.'),
  limitTitle: text('sentiq-sms-limit-exceed-header-text', 'Oops, you can’t send a new link'),
  limitDescription: html(
    'sentiq-sms-limit-exceed-text-desc',
    '<p>Please call us at&nbsp;<a title="Select to call" href="tel:/clientCsPhone">{{clientCsPhone}}</a> (TDD/TTY: <a title="Select to call" href="tel:/bankPhoneTddTty">{{bankPhoneTddTty}}</a>) for help.</p>\n',
  ),
});
