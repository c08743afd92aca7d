import { pageTexts, text } from '@/content/pageTexts';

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
