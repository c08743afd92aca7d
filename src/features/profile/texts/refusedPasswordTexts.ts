import { pageTexts, text } from '@/content/pageTexts';

/** Why the identity provider does not take a new password. */
export const refusedPasswordTexts = pageTexts('createNewPasswordPage', {
  recentPasswordChangeError: text(
    'recent-password-change-error',
    'You can’t use any of your recent passwords. Please try again.',
  ),
  tooRecentPasswordChangeError: text(
    'too-recent-password-change-error',
    'Your password was changed too recently. If you made this change, please try resetting again later.  If you didn’t, please contact us right away at {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}).',
  ),
});
