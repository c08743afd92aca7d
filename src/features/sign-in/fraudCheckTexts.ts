import { issuer } from '@/content/issuer';
import { cta, html, pageTexts, text } from '@/content/pageTexts';

/** The page that offers to send a link to the cardholder's phone. */
export const verifyIdentityTexts = pageTexts('identityaccessmanagementActivation', {
  sentiqModalOverlayVerificationHeaderTextBlock: text(
    'sentiq-modal-overlay-verification-header-text-block',
    'Verify your identity to continue',
  ),
  sentiqModalOverlayVerificationTextBlock: html(
    'sentiq-modal-overlay-verification-text-block',
    '<p>By proceeding, you will receive a one-time security link to your mobile number ending in {{clientLastFourDigitPhone}}. Message and data rates apply.</p>\n',
    'By proceeding, you will receive a one-time security link to your mobile number ending in {{clientLastFourDigitPhone}}. Message and data rates apply.',
  ),
  sentiqModalOverlayHelpTextBlock: html(
    'sentiq-modal-overlay-help-text-block',
    '<p><b>Need help? </b>Please call us at&nbsp;<a title="Select to call" href="tel:/clientCsPhone">{{clientCsPhone}}</a> (TDD/TTY: <a title="Select to call" href="tel:/bankPhoneTddTty">{{bankPhoneTddTty}}</a>) for help.</p>',
  ),
  sentiqDisclosureTextBlock: html(
    'sentiq-disclosure-text-block',
    `<p>You authorize your wireless carrier to use or disclose information about your wireless account and your wireless device, if available, to ${issuer.bankName} or its service provider for the duration of your business relationship, solely to help them identify you or your wireless device and to prevent fraud.<br>Review our <a title="Privacy Policy" href="/TermsAndConditions.html">Privacy Policy</a> to see how we treat your data.</p>`,
  ),
  sendVerificationLinkCta: cta('send-verification-link-cta', 'Send verification link'),
  cancelButtonSentiqCta: cta('cancel-button-sentiq-cta', 'Cancel'),
});

/** The page that waits until the link has been opened. */
export const verifyIdentityWaitingTexts = pageTexts('identityaccessmanagementWaiting', {
  sentiqWaitingPageHeaderText: text(
    'sentiq-modal-overlay-identity-verification-waiting-page-header-text-block',
    'Did you get a text from us?',
  ),
  sentiqWaitingPageDescText: text(
    'sentiq-modal-overlay-identity-verification-waiting-page-desc-text1',
    'You should receive it soon.',
  ),
  sentiqWaitingPageDescTextStep1: html(
    'sentiq-modal-overlay-identity-verification-waiting-page-desc-text-step1',
    '<p>Look for a text to your mobile number ending in {{clientLastFourDigitPhone}}.</p>',
    'Look for a text to your mobile number ending in {{clientLastFourDigitPhone}}',
  ),
  sentiqWaitingPageDescTextStep2: html(
    'sentiq-modal-overlay-identity-verification-waiting-page-desc-text-step2',
    '<p>Select the link to verify your number. The link will expire in <b>5 minutes.</b></p>',
  ),
  sentiqWaitingPageDescTextStep3: html(
    'sentiq-modal-overlay-identity-verification-waiting-page-desc-text-step3',
    '<p>Return to this page.</p>',
  ),
  sentiqWaitingPageNeedHelpDesc: html(
    'sentiq-modal-overlay-identity-verification-waiting-page-need-help-desc',
    '<p>Didn’t get the text message? You can request a <a href="/SmsNewLink.html">new link</a>.</p><p><b>Need help?</b> Please call us at&nbsp;<a title="Select to call" href="/clientCsPhone.html">{{clientCsPhone}}</a> (TDD/TTY: <a title="Select to call" href="/bankPhoneTddTty.html">{{bankPhoneTddTty}}</a>) for help.</p>',
  ),
});

/** The page that offers a new link when the first one has expired. */
export const linkExpiredTexts = pageTexts('sentiqResendSMSManagement', {
  sentiqResendSmsHeaderText: text('sentiq-resend-sms-header-text', 'Oops, your link expired'),
  sentiqResendSmsHeaderTextDesc: text('sentiq-resend-sms-header-text-desc', 'Send a new link to continue'),
  sentiqResendSmsButtonCta: cta('sentiq-resend-sms-button-cta', 'Resend Link'),
  sentiqCancelSmsButtonCta: cta('sentiq-cancel-sms-button-cta', 'Cancel'),
});
