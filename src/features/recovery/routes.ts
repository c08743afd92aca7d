import type { Route } from '@/navigation/Route';
import { FindMyAccountPage } from './screens/FindMyAccountPage';

export const recoveryRoutes: Route[] = [
  { path: '/find-my-account', page: () => FindMyAccountPage },
  { path: '/find-my-account/registration', title: 'Sign up', needsExtra: true },
  { path: '/forgot-username-or-password', title: 'Forgot username or password' },
  { path: '/forgot-username-or-password/found-username', title: 'We found you' },
  { path: '/forgot-password/create-new-password', title: 'Create a new password' },
];
