/*
 * Hands the onboarding routes to the shared page tests.
 */
import { testPages } from '../../../sandbox/testPages';
import { onboardingRoutes } from './routes';

testPages(onboardingRoutes);
