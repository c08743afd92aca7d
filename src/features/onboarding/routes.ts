/*
 * Ties the paths of the introduction and the licence agreement to their pages.
 */
import type { Route } from '@/navigation/Route';
import { EulaPage } from './screens/EulaPage';
import { OnboardingPage } from './screens/OnboardingPage';

export const onboardingRoutes: Route[] = [
  { path: '/onboarding', page: () => OnboardingPage },
  { path: '/eula', page: () => EulaPage },
];
