import type { Route } from '@/navigation/Route';
import { SecureHomePage } from './screens/SecureHomePage';

export const homeRoutes: Route[] = [{ path: '/home', page: () => SecureHomePage }];
