import type { Route } from '@/navigation/Route';

export const galleryRoutes: Route[] = [
  { path: '/gallery', load: async () => (await import('./GalleryPage')).GalleryPage },
];
