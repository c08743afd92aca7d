import { router } from '../Router';

export const UsernamePasswordRoutes = {
  goEditUsername: () => router.go('/settings/edit-username-and-password/edit-username'),
  goEditPassword: () => router.go('/settings/edit-username-and-password/edit-password'),
};
