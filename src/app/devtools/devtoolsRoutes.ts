import type { Route } from '@/navigation/Route';
import { DevelopmentSettingsPage } from './DevelopmentSettingsPage';

/** For developers and testers: on the sign-in page and in the open account. */
export const devtoolsRoutes: Route[] = ['/debug', '/home/debug'].map(path => ({
  path,
  page: () => DevelopmentSettingsPage,
}));
