import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { commonTexts } from '@/content/tables/commonTexts';
import { type ApiFailure, NetworkFailure } from '@/core/network/ApiFailure';
import { type IdCodeRouteArgs, IdCodeRoutes } from '@/navigation/destinations/IdCodeRoutes';
import { OktaServiceApi } from '@/platform/OktaServiceApi';
import { askIdentityProvider } from '../data/askIdentityProvider';
import { requestIdTexts } from '../idCodeTexts';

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

/** Says why a one-time code could not be sent or was not accepted. */
export function showIdCodeError(message: string, onClosed?: () => void) {
  showAppErrorDialog(message, {
    title: requestIdTexts.haveIdAlertClose,
    primaryLabel: requestIdTexts.haveIdPrimaryCloseText,
    onClose: onClosed,
    onPrimary: onClosed,
  });
}

export function showIdCodeFailure(failure: ApiFailure) {
  if (!(failure instanceof NetworkFailure)) return showIdCodeError(failure.message);
  showAppErrorDialog(commonTexts.connectivityFailureDesc, {
    title: commonTexts.connectivityFailureError,
    primaryLabel: requestIdTexts.haveIdPrimaryCloseText,
  });
}
