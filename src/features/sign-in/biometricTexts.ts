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

/** The page that switches sign-in by face or finger on and off. */
export const biometricDetailsTexts = pageTexts('biometricDetailsPage', {
  title: text('bio-metric-authendication-1', 'Biometric Authentication'),
  question: text('bio-metric-authendication-question-1', 'What is Biometric Authentication?'),
  answer: text(
    'bio-metric-authendication-answer-1',
    'You can use Biometric Authentication, which includes face recognition or fingerprint recognition, to conveniently and securely log in. You may disable it at any time.',
  ),
  face: text('bio-metric-face-id-title', 'Face ID'),
  fingerprint: text('bio-metric-touch-id-title', 'Touch ID'),
  anyKind: text('bio-metri-authendication-2', 'Biometric Authentication'),
});
