import { router } from '../Router';

export const PaperlessRoutes = {
  open: () => router.go('/settings/paperless'),
};
