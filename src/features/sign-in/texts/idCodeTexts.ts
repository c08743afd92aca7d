import { cta, html, image, pageTexts, spokenText, text } from '@/content/pageTexts';
import hosts from '@/core/environment/hosts.json';
import { stripHtml } from '@/core/util/formatting/html';

const paymentWithoutSignIn = `https://${hosts.cardSites[0]}/billora/tesselcashback/welcome`;

export const requestIdTexts = pageTexts('requestIDPage', {
  ridBackground: image('rid-background', 'assets/images/ui_images/dashBoardBG.png'),
  ridTandBackground: image('rid-tand-background', 'assets/images/ui_images/wave.png'),
  sendIdText: text('send-id-text', 'Send me an ID code'),
  sendOneTimeCodeTitle: text('send-one-time-code-title', 'Send me a one-time code'),
  sendOneTimeCodeOptionDescription: text(
    'send-one-time-code-option-description',
    "Please select how you'd like to receive your code:",
  ),
  unableToSendCodeMessage: html(
    'unable-to-send-code-message',
    `<p>We’re unable to send a code to you at this time. Need to pay your bill? Use <a href="${paymentWithoutSignIn}">Billora</a> to make a payment without logging in.</p>`,
  ),
  ridIconText: spokenText('rid-icon-text', 'Select to have an ID code sent to your phone'),
  ridIconEmail: spokenText('rid-icon-email', 'Select to have an ID code sent to your email'),
  requestIdTextCodeTo: text('request-id-text-code-to', 'to'),
  requestIdTextCodeCta: cta('request-id-text-code-cta', 'Text a code'),
  requestIdEmailCodeCta: cta('request-id-email-code-cta', 'Email a code'),
  sendOneTimeCodeAgreementText: text(
    'send-one-time-code-agreement-text',
    'I agree to receive a one-time code at the number selected to verify my identity. Reminder: Message and data rates may apply.',
  ),
  requestIdHaveCodeCta: cta('request-id-have-code-cta', 'I have a code', 'Continue to Enter ID code screen'),
  requestIdBilloraCta: cta(
    'request-id-billora-cta',
    'Go to Billora',
    'Continue to Billora to pay your bill without signing in',
  ),
  requestIdCancelCta: cta('request-id-cancel-cta', 'Cancel', 'Cancel and return to log in screen'),
  requestIdAlertClose: text('request-id-alert-close', 'Alert'),
  requestIdPrimaryClose: cta('request-id-primary-close', 'Close'),
  haveIdAlertClose: text('have-id-alert-close', 'Alert'),
  haveIdPrimaryCloseText: cta('have-id-primary-close-text', 'Close'),
});

/** Where the bank's text leads those to whom no code can be sent. */
export function billoraLink(): string {
  const links = requestIdTexts.unableToSendCodeMessage.matchAll(/<a\b[^>]*\bhref="([^"]+)"[^>]*>(.*?)<\/a>/gis);
  const link = [...links].find(([, , words]) => stripHtml(words).trim().toLowerCase() === 'billora');
  return link ? stripHtml(link[1]) : paymentWithoutSignIn;
}

export const enterIdTexts = pageTexts('verifyIDPage', {
  // Spelled so by the server.
  vidBackground: image('vid-bacground', 'assets/images/ui_images/dashBoardBG.png'),
  vidWaveBackground: image('vid-wave-background', 'assets/images/ui_images/wave.png'),
  vidTitle: text('vid-title', 'Enter ID code'),
  vidDesc: text('vid-desc', 'A unique ID code was sent to your selected destination.'),
  vidCodeText: text('vid-code-text', 'Code', 'Enter the code you received'),
  vidDidntReceiveCodeCta: cta(
    'vid-didnt-receive-code-cta',
    "I didn't get my code",
    "Continue if you didn't get a code",
  ),
  vidInstructions: html(
    'vid-instructions',
    '<ul><li>You have up to 5 minutes to enter your one-time code before it expires.</li><li>If you request a new code, your previous code will be invalid.</li></ul>',
  ),
  vidVerifyCta: cta('vid-verify-cta', 'Verify', 'Continue to verify'),
  vidCancelCta: cta('vid-cancel-cta', 'Cancel'),
});
