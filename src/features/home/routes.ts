import { controllerOf } from '@/core/scopes/useController';
import type { Route } from '@/navigation/Route';
import { SecureHomeController } from './controllers/SecureHomeController';
import { SecureHomePage } from './screens/SecureHomePage';

export const homeRoutes: Route[] = [
  { path: '/home', page: () => SecureHomePage, earlyData: () => controllerOf(SecureHomeController) },
];
