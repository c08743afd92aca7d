import type { Route } from '@/navigation/Route';
import { CreateNewPasswordPage } from './screens/CreateNewPasswordPage';
import { FindMyAccountPage } from './screens/FindMyAccountPage';
import { ForgotCredentialsPage } from './screens/ForgotCredentialsPage';
import { FoundYouPage } from './screens/FoundYouPage';
import { RegistrationPage } from './screens/RegistrationPage';

export const recoveryRoutes: Route[] = [
  { path: '/find-my-account', page: () => FindMyAccountPage },
  { path: '/find-my-account/registration', page: () => RegistrationPage, needsExtra: true },
  { path: '/forgot-username-or-password', page: () => ForgotCredentialsPage },
  { path: '/forgot-username-or-password/found-username', page: () => FoundYouPage, needsExtra: true },
  { path: '/forgot-password/create-new-password', page: () => CreateNewPasswordPage, needsExtra: true },
];
