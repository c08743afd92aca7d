import { router } from '../Router';
import { ProfileRoutes } from './ProfileRoutes';

/** How somebody has signed in: the home tells the bank. */
export interface SignInExtra {
  username: string;
  loginType: 'password' | 'biometric';
  /** With a one-time code besides the password. */
  isMFALogin: boolean;
}

/** The first pages of the four tabs. */
export const DashboardShellRoutes = {
  goHome: (signIn?: SignInExtra) => router.go('/home', signIn),
  /** For those whose e-mail address does not work. */
  async goHomeToEditEmail() {
    await router.go('/home');
    await ProfileRoutes.pushEditEmail({ fromCardAlerts: false });
  },
  goPayment: () => router.go('/payment'),
  goRewards: () => router.go('/rewards'),
  goSettings: () => router.go('/settings'),
};
