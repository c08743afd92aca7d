import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { withLoader } from '@/components/loader/withLoader';
import { commonTexts } from '@/content/tables/commonTexts';
import { OktaError } from '@/core/network/OktaError';
import { type IdCodeRouteArgs, IdCodeRoutes } from '@/navigation/destinations/IdCodeRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { OktaServiceApi } from '@/platform/OktaServiceApi';
import { askIdentityProvider } from '../data/askIdentityProvider';
import { requestIdTexts } from '../texts/idCodeTexts';
import { idCodeAlerts } from './idCodeAlerts';

const { showError, showFailure } = idCodeAlerts(() => ({
  title: requestIdTexts.requestIdAlertClose,
  close: requestIdTexts.requestIdPrimaryClose,
}));

/** Has a one-time code sent to the cardholder and leads to the page that takes it. */
export async function requestIdCode(args: IdCodeRouteArgs, channel: 'email' | 'phone') {
  const answer = await withLoader(() =>
    askIdentityProvider(() =>
      PerformanceMonitor.timeAction('Request Unique ID Code', () => OktaServiceApi.selectAuthenticator(channel)),
    ),
  );
  if (!answer.isRight()) return showFailure(answer.value);
  const { resultType, errorType } = answer.value;
  if (OktaError.isExpired(errorType)) return SignInRoutes.replaceWithSignIn({ sessionExpired: true });
  if (resultType !== 'SUCCESS') return showError(commonTexts.technicalGlitchError);
  await IdCodeRoutes.pushHaveIdCode(args);
}
