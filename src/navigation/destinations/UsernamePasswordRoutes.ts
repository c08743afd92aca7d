import { router } from '../Router';

export const UsernamePasswordRoutes = {
  pushUsernameAndPassword: () => router.push('/settings/edit-username-and-password'),
  goEditUsername: () => router.go('/settings/edit-username-and-password/edit-username'),
  goEditPassword: () => router.go('/settings/edit-username-and-password/edit-password'),
};
