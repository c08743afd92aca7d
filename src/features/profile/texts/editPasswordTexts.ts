import { cta, pageTexts, spokenText, text } from '@/content/pageTexts';

export const editPasswordTexts = pageTexts('editPasswordPage', {
  title: text('edit-password-title', 'Edit your password'),
  lastUpdated: text('edit-password-last-updated', 'You last updated your password on'),
  newPassword: text('edit-password-new-password', 'New password', 'Enter your new password'),
  newPasswordAgain: text(
    'edit-password-verify-new-password',
    'Verify new password',
    'Enter your new password to verify',
  ),
  considerations: text('edit-password-considerations-text', 'Password considerations'),
  showConsiderations: spokenText('edit-password-review-password-considerations', 'Review password considerations'),
  hideConsiderations: spokenText('edit-password-collapse-password-considerations', 'Collapse password considerations'),
  submit: cta('edit-password-next-cta', 'Next', 'Continue to confirm your password'),
  cancel: cta('edit-password-cancel-cta', 'Cancel', 'Cancel updating your password'),
  currentPasswordError: text('current-password-empty-error', 'Please enter current password and try again.'),
  newPasswordError: text('new-password-empty-error', 'Please enter new password and try again.'),
  newPasswordAgainError: text('verify-password-empty-error', 'Please enter verify password and try again.'),
  mismatchError: text('edit-password-invalid-new-password-error', "That doesn't match your password."),
  nameError: text(
    'edit-password-can-not-contain-firstname-lastname',
    'Your password cannot include your first or last name.',
  ),
  invalidError: text('edit-password-invalid-error', 'Please enter a valid password'),
  samePasswordError: text(
    'same-password-error',
    "You can't use your current password. Please enter a new one and try again.",
  ),
  outcomeUnknown: text(
    'edit-password-outcome-unknown',
    'We don’t know yet whether your password was changed. If the old one no longer works, please log in with the new one.',
  ),
  saved: text('edit-password-success-alert-desc', 'Your password has been updated.'),
});

export const currentPasswordTexts = pageTexts('editYourProfileEmailPage', {
  label: text('profile-current-password-text', 'Current Password', 'Enter your current password'),
  wrongError: text('profile-password-did-not-match-text', "That doesn't match your password."),
});
