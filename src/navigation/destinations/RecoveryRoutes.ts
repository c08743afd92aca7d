/*
 * Opens the pages for a forgotten username or password. Both questions push one shared path and
 * differ only in the forgotPassword flag, while the pages that follow are opened by go, with the
 * username in their extra.
 */
import { router } from '../Router';

export interface ForgotCredentialsArgs {
  forgotPassword: boolean;
  username?: string;
}

export interface FoundUsernameArgs {
  username: string;
}

export interface NewPasswordArgs {
  username: string;
}

export const RecoveryRoutes = {
  goForgotPassword: () => router.push('/forgot-username-or-password', { forgotPassword: true }),
  goForgotUsername: () => router.push('/forgot-username-or-password', { forgotPassword: false }),
  /** For somebody who has proved who they are by a one-time code. */
  goCreateNewPassword: (args: NewPasswordArgs) => router.go('/forgot-password/create-new-password', args),
  goFoundUsername: (args: FoundUsernameArgs) => router.go('/forgot-username-or-password/found-username', args),
};
