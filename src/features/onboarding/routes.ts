import type { Route } from '@/navigation/Route';

export const onboardingRoutes: Route[] = [
  { path: '/onboarding', load: async () => (await import('./screens/OnboardingPage')).OnboardingPage },
  { path: '/eula', load: async () => (await import('./screens/EulaPage')).EulaPage },
];
