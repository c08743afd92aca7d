/*
 * Words for a dialog that offers biometric sign-in, its tooltip and its failure message, each
 * stored under a content id with a built-in English wording. The spoken entries give a screen
 * reader words for the buttons and icons.
 */
import { cta, pageTexts, spokenCta, spokenText, text } from '../pageTexts';

/**
 * The title still holds the slot {{client_name}}, which has to be filled before it is shown.
 * biometricAlertEnable and biometricAlertEnableSwitch share the id biometric-alert-enable and
 * differ only in their built-in words, so changing that id's content concerns both.
 */
export const biometricDialogTexts = pageTexts('brandSpecficBiometricDialog', {
  biometricAlertTitle: text(
    'biometric-alert-title',
    'Enable Biometric Authentication for your {{client_name}} account ',
  ),
  biometricDesc: text(
    'biometric-desc',
    'Would you like to turn on Biometric Authentication for faster access to your app? You can always update your preferences in Settings.',
  ),
  biometricTooltipTitle: text('biometric-tooltip-title', 'What is Biometric Authentication?'),
  biometricTooltipDesc: text(
    'biometric-tooltip-desc',
    'You can use Biometric Authentication, which includes face recognition or fingerprint recognition, to conveniently and securely log in.',
  ),
  titleBioErrorDesc: text(
    'title-bio-error-desc',
    'Something went wrong try again. Please enable bio metric from settings.',
  ),
  descriptionBioErrorDesc: text(
    'description-bio-error-desc',
    'Something went wrong try again. Please enable bio metric from settings.',
  ),
  enableCta: cta('enable-cta', 'Enable'),
  biometricAlertEnable: spokenCta('biometric-alert-enable', 'Select to enable Biometric'),
  biometricAlertEnableSwitch: spokenCta('biometric-alert-enable', 'Select to enable Biometric authentication'),
  biometricAlertCloseIconText: spokenText(
    'biometric-alert-close-icon-text',
    'Close additional info about biometric authentication',
  ),
  biometricAlertTooltipOpenIconText: spokenText(
    'biometric-alert-tooltip-open-icon-text',
    'Open additional info about biometric authentication',
  ),
});
