import { pageTexts, text } from '@/content/pageTexts';

/** What the sign-in page has to say about face and finger. */
export const biometricTexts = pageTexts('loginPage', {
  notRecognizedTitle: text('biometric-not-recognized-title', 'Oops, we don’t recognize you.'),
  notRecognizedDescription: text(
    'biometric-not-recognized-desc',
    'Please enter your username and password to log in. You can reset biometrics in the More tab.',
  ),
  otherUsernameTitle: text('biometric-other-username-title', 'Signing in as someone else?'),
  otherUsernameDescription: text(
    'biometric-other-username-desc',
    'If you enter another username, biometric sign-in will be switched off for this card.',
  ),
});
