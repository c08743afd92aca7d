import { pageTexts, spokenCta, text } from '@/content/pageTexts';

export const editUsernameTexts = pageTexts('editUsernamePage', {
  title: text('edit-username-title', 'Edit your username'),
  description: text(
    'edit-username-desc',
    'Username must be between 7-15 characters and may not contain spaces or special characters.',
  ),
  username: text('edit-new-username-label', 'New username'),
  considerations: text('edit-username-consideration-text', 'Username considerations'),
  lengthConsideration: text('edit-username-character-length-consideration', 'Must be 7-15 characters'),
  charactersConsideration: text('edit-username-no-space-consideration', 'No spaces or special characters'),
  typingError: text('edit-username-meet-error', 'Please meet the username requirements.'),
  invalidError: text('edit-username-invalid-error', 'Please enter a valid username.'),
  takenError: text(
    'edit-username-already-taken-error',
    'Username is not available. Please choose a different username.',
  ),
  savedTitle: text('edit-username-success-alert-title', 'Success!'),
  saved: text('edit-username-success-alert-desc', 'Your username has been updated.'),
  outcomeUnknown: text(
    'edit-username-outcome-unknown',
    'We don’t know yet whether your username was changed. If the old one no longer works, please log in with the new one.',
  ),
  submitAccessibility: spokenCta('edit-username-next-cta', 'Continue to confirm your username'),
  cancelAccessibility: spokenCta('edit-username-cancel-cta', 'Cancel updating your username'),
});
