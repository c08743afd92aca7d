import { router } from '../Router';

export const PaperlessRoutes = {
  open: () => router.push('/settings/paperless'),
};
