import { router } from '../Router';

/** How somebody has signed in: the home tells the bank. */
export interface SignInExtra {
  username: string;
  loginType: 'password' | 'biometric';
  /** With a one-time code besides the password. */
  isMFALogin: boolean;
}

/** The first pages of the four tabs. */
export const DashboardShellRoutes = {
  /** What the home wants to know as soon as somebody has been let in. */
  homeData: async () => (await router.findRoute('/home'))?.earlyData?.(),
  goHome: (signIn?: SignInExtra) => router.go('/home', signIn),
  goPayment: () => router.go('/payment'),
  goSettings: () => router.go('/settings'),
};
