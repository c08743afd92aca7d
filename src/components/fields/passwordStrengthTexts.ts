import { pageTexts, spokenText, text } from '@/content/pageTexts';

export const weakPasswordTexts = pageTexts('registrationPage', {
  weak: text('registration-page-weak-text', 'Weak'),
});

export const passwordStrengthTexts = pageTexts('editPasswordPage', {
  keepGoing: text('password-strength-keep-going-text', 'Keep going'),
  almostThere: text('password-strength-almost-there-text', 'Almost there'),
  excellent: text('password-strength-excellent-text', 'Excellent'),
});

export const spokenStrengthTexts = pageTexts('createNewPasswordPage', {
  weak: spokenText('create-new-password-page-weak-text', 'Password strength is weak. Create a stronger password.'),
  medium: spokenText('create-new-password-page-medium-text', 'Password strength not met – keep going'),
  strong: spokenText('create-new-password-page-strong-text', 'Password strength is excellent!'),
});
