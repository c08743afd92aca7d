import { router } from '../Router';

/** The first pages of the four tabs. */
export const DashboardShellRoutes = {
  goHome: (extra?: object) => router.go('/home', extra),
  goPayment: () => router.go('/payment'),
  goRewards: () => router.go('/rewards'),
  goSettings: () => router.go('/settings'),
};
