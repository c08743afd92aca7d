import type { Route } from '@/navigation/Route';

export const onboardingRoutes: Route[] = [
  { path: '/onboarding', title: 'Welcome' },
  { path: '/eula', title: 'License agreement' },
];
