import { makeAutoObservable } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { withLoader } from '@/components/loader/withLoader';
import { commonTexts } from '@/content/tables/commonTexts';
import { postUserActivityLog } from '@/core/account/postUserActivityLog';
import { ApiErrorMapper } from '@/core/network/ApiErrorMapper';
import { OktaError } from '@/core/network/OktaError';
import { shareRunning } from '@/core/util/shareRunning';
import type { IdCodeRouteArgs } from '@/navigation/destinations/IdCodeRoutes';
import { RecoveryRoutes } from '@/navigation/destinations/RecoveryRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { OktaServiceApi } from '@/platform/OktaServiceApi';
import { askIdentityProvider } from '../data/askIdentityProvider';
import { requestIdTexts } from '../texts/idCodeTexts';
import { idCodeAlerts } from './idCodeAlerts';
import { type NextStep, openAccount } from './openAccount';

const { showError, showFailure } = idCodeAlerts(() => ({
  title: requestIdTexts.haveIdAlertClose,
  close: requestIdTexts.haveIdPrimaryCloseText,
}));

const shortestCode = 4;

/** Checks the one-time code that somebody has received, be it for signing in or for a new password. */
export class EnterIdCodeController {
  code = '';
  codeError?: string = undefined;
  /** How often a code was too short, and the cardholder has read so. */
  refusals = 0;

  /** A second tap joins the first. */
  readonly verify = shareRunning(async () => {
    AdobeAnalyticsServices.adobeTrackAction('Enter ID Code', 'Enter Verification Code');
    this.checkCode();
    if (this.codeError !== undefined) return showError(this.codeError, this.countRefusal);
    const takeNextStep = await withLoader(() => this.askForNextStep());
    await takeNextStep?.();
  });

  constructor(private readonly args: IdCodeRouteArgs) {
    makeAutoObservable(this, { verify: false }, { autoBind: true });
  }

  setCode(code: string) {
    this.code = code;
    // What is wrong with a code shows when it is sent, and goes once it is mended.
    if (this.codeError !== undefined) this.checkCode();
  }

  checkCode() {
    this.codeError = this.code.length < shortestCode ? commonTexts.mfaUniqueIdError : undefined;
  }

  private countRefusal() {
    this.refusals += 1;
  }

  private async askForNextStep(): Promise<NextStep> {
    const answer = await askIdentityProvider(() =>
      PerformanceMonitor.timeAction('Verify Unique ID Code', () => OktaServiceApi.verify(this.code)),
    );
    if (!answer.isRight()) return () => showFailure(answer.value);
    const reply = answer.value;
    if (reply.resultType !== 'SUCCESS') return () => this.showRefusal(reply.errorType);
    const { from, username = '' } = this.args;
    return from === 'login'
      ? openAccount(reply, { username, loginType: 'password', isMFALogin: true })
      : () => RecoveryRoutes.goCreateNewPassword({ username });
  }

  private showRefusal(errorType: string) {
    if (errorType === OktaError.tooManyInvalidCodeAttempts) {
      return showError(ApiErrorMapper.messageForCode(errorType), SignInRoutes.goSignIn);
    }
    const isExpired = OktaError.isExpired(errorType);
    const { from, username = '' } = this.args;
    if (from === 'login') void postUserActivityLog(isExpired ? 'MFATOKENEXPIRED' : 'MFATOKENFAILURE', username);
    if (isExpired) return SignInRoutes.replaceWithSignIn({ sessionExpired: true });
    const isWrong = errorType === OktaError.invalidCode;
    showError(isWrong ? commonTexts.incorrectIdCodeError : ApiErrorMapper.messageForCode(errorType));
  }
}
