import { router } from '../Router';

export interface ForgotCredentialsArgs {
  forgotPassword: boolean;
  username?: string;
}

export const RecoveryRoutes = {
  goForgotPassword: () => router.push('/forgot-username-or-password', { forgotPassword: true }),
  goForgotUsername: () => router.push('/forgot-username-or-password', { forgotPassword: false }),
  goFoundUsername: (username: string) => router.go('/forgot-username-or-password/found-username', { username }),
};
