import { automaticPaymentsRoutes } from '@/features/automatic-payments/routes';
import { brandRoutes } from '@/features/brand/routes';
import { cardServicesRoutes } from '@/features/card-services/routes';
import { creditOffersRoutes } from '@/features/credit-offers/routes';
import { enrolmentsRoutes } from '@/features/enrolments/routes';
import { homeRoutes } from '@/features/home/routes';
import { messagesRoutes } from '@/features/messages/routes';
import { onboardingRoutes } from '@/features/onboarding/routes';
import { paymentsRoutes } from '@/features/payments/routes';
import { profileRoutes } from '@/features/profile/routes';
import { promoPlansRoutes } from '@/features/promo-plans/routes';
import { recoveryRoutes } from '@/features/recovery/routes';
import { rewardsRoutes } from '@/features/rewards/routes';
import { settingsRoutes } from '@/features/settings/routes';
import { ShellPage } from '@/features/shell/screens/ShellPage';
import { signInRoutes } from '@/features/sign-in/routes';
import { transactionsRoutes } from '@/features/transactions/routes';
import { webViewRoutes } from '@/features/web-view/routes';
import type { Route } from '@/navigation/Route';

const testBuildRoutes: Route[] =
  process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox' ? require('./testBuildRoutes').testBuildRoutes : [];

// Each comparison is written out: the bundler has to decide it, or builds for cardholders would contain these pages.
const devtoolsRoutes: Route[] =
  process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox' ||
  process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sit' ||
  process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'uat'
    ? require('./devtools/devtoolsRoutes').devtoolsRoutes
    : [];

/** Every page of the app; each feature lists its own. */
export const routes: Route[] = [
  ...onboardingRoutes,
  ...brandRoutes,
  ...signInRoutes,
  ...recoveryRoutes,
  ...homeRoutes,
  ...promoPlansRoutes,
  ...transactionsRoutes,
  ...paymentsRoutes,
  ...automaticPaymentsRoutes,
  ...rewardsRoutes,
  ...cardServicesRoutes,
  ...settingsRoutes,
  ...profileRoutes,
  ...messagesRoutes,
  ...creditOffersRoutes,
  ...enrolmentsRoutes,
  ...webViewRoutes,
  ...testBuildRoutes,
  ...devtoolsRoutes,
];

/** The frame around the tabs. */
export const shell = () => ShellPage;
