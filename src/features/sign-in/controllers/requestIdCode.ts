import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { withLoader } from '@/components/loader/withLoader';
import { commonTexts } from '@/content/tables/commonTexts';
import { type IdCodeRouteArgs, IdCodeRoutes } from '@/navigation/destinations/IdCodeRoutes';
import { OktaServiceApi } from '@/platform/OktaServiceApi';
import { showIdCodeError, showIdCodeFailure } from '../components/showIdCodeError';
import { askIdentityProvider } from '../data/askIdentityProvider';

/** Has a one-time code sent to the cardholder and leads to the page that takes it. */
export async function requestIdCode(args: IdCodeRouteArgs, channel: 'email' | 'phone') {
  const answer = await withLoader(() =>
    askIdentityProvider(() =>
      PerformanceMonitor.timeAction('Request Unique ID Code', () => OktaServiceApi.selectAuthenticator(channel)),
    ),
  );
  if (!answer.isRight()) return showIdCodeFailure(answer.value);
  if (answer.value.resultType !== 'SUCCESS') return showIdCodeError(commonTexts.technicalGlitchError);
  await IdCodeRoutes.pushHaveIdCode(args);
}
