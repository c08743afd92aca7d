import type { Route } from '@/navigation/Route';
import { GalleryPage } from './GalleryPage';

export const galleryRoutes: Route[] = [{ path: '/gallery', page: () => GalleryPage, isAlwaysOpen: true }];
