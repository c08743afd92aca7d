import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { alertTexts } from '@/content/tables/alertTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { ApiErrorMapper } from '@/core/network/ApiErrorMapper';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { OktaError } from '@/core/network/OktaError';
import { describeLogin, type LoginType } from '../data/describeLogin';
import { signInTexts } from '../texts/signInTexts';

/** Says why somebody could not sign in. */
export function showLoginError(message: string, loginType: LoginType, buttonLabel = signInTexts.loginCta) {
  void trackLoginError(loginType);
  const isOurFault = [ApiErrorMapper.source.glitchText, technicalGlitch].includes(message);
  const text = isOurFault ? commonTexts.circuitBreakerDialogDesc : message;
  showAppErrorDialog(text, {
    title: isOurFault ? commonTexts.circuitBreakerDialogTitle : alertTexts.loginPageAlertDialogTitle,
    primaryLabel: isOurFault ? commonTexts.circuitBreakerDialogCloseAppCta : buttonLabel,
    durationMs: 200,
  });
}

/** Says why nobody was signed in, by a code of the identity provider or of the bank. */
export function showLoginRefusal(errorType: string) {
  const messageCode = OktaError.messageCodeForResponse(errorType) ?? errorType;
  showLoginError(ApiErrorMapper.messageForCode(messageCode), 'password', buttonLabelFor(errorType));
}

export async function trackLoginError(loginType: LoginType) {
  AdobeAnalyticsServices.adobeTrackAction('Log in', 'Login Error', await describeLogin(loginType));
}

const toClose: string[] = ['01121', '01801', '01052', '01053', '01131', '01061', OktaError.authenticationFailed];
const toTryAgain = ['01001', '01011', '01071'];

function buttonLabelFor(errorType: string): string {
  if (toClose.includes(errorType)) return commonTexts.circuitBreakerDialogCloseAppCta;
  return toTryAgain.includes(errorType) ? signInTexts.loginTryAgain : signInTexts.loginCta;
}
