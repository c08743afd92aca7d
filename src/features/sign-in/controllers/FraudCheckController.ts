import { makeAutoObservable, runInAction } from 'mobx';
import { AppState } from 'react-native';
import type { ActionDetails } from '@/analytics/ActionDetails';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { alertTexts } from '@/content/tables/alertTexts';
import type { ApiFailure } from '@/core/network/ApiFailure';
import type { FraudPathType } from '@/core/network/FraudPathType';
import type { Either } from '@/core/result/Either';
import { Stopwatch } from '@/core/util/Stopwatch';
import { shareRunning } from '@/core/util/shareRunning';
import { FraudCheckRoutes } from '@/navigation/destinations/FraudCheckRoutes';
import { DeepLinkRouter } from '@/navigation/links/DeepLinkRouter';
import { getStepUpResult, sendVerificationLink } from '../data/stepUp';
import { sentLinkTexts } from '../texts/fraudCheckTexts';

const linkLifetimeSeconds = 5 * 60;

const waitingScreen = 'Sentiq Verify Identity Waiting';
const expiredScreen = 'Sentiq Verification Link Expired';

/** How the waiting ends: with what the bank finds, or with nothing when the cardholder gives up. */
type End = (result?: FraudPathType) => void;

/** The check of who somebody is, from the first link in a text message to the bank's result. */
export class FraudCheckController {
  static readonly lifetime = 'session';

  /** A link has taken the place of an older one, and nobody has closed the notice that tells so. */
  isNewLinkNoticed = false;
  private readonly sinceLink = new Stopwatch();
  /** The last look at the result failed: until the cardholder does something, no other follows. */
  private hasFailed = false;

  constructor() {
    makeAutoObservable<this, 'sinceLink' | 'hasFailed'>(
      this,
      { sinceLink: false, hasFailed: false },
      { autoBind: true },
    );
  }

  /** True when the first link is on its way; a failure has been told. */
  sendLink(): Promise<boolean> {
    return this.requestLink(waitingScreen);
  }

  /** True when a new link is on its way after one that has expired. */
  resendLink(): Promise<boolean> {
    return this.requestLink(expiredScreen);
  }

  async sendNewLink() {
    const isSent = await this.requestLink(waitingScreen);
    runInAction(() => (this.isNewLinkNoticed = isSent));
  }

  closeNotice() {
    this.isNewLinkNoticed = false;
  }

  /**
   * Looks for the result whenever the cardholder comes back to the app or has followed the link, and once that has
   * expired. Gives what ends the watching.
   */
  waitForResult(onEnd: End): () => void {
    const end: End = result => {
      // The page is there a moment longer, and what brought the cardholder back often comes in twos.
      stop();
      onEnd(result);
    };
    let isSecondTry = false;
    const look = shareRunning(() => this.lookForResult(end, isSecondTry ? undefined : tryAgain));
    // Not for ever: while the bank cannot be reached, people must get to the button with which they give up.
    const tryAgain = () => {
      isSecondTry = true;
      void look().finally(() => (isSecondTry = false));
    };
    const timer = setInterval(() => {
      if (this.isLinkExpired && !this.hasFailed) void look();
    }, 5000);
    const subscription = AppState.addEventListener('change', state => void (state === 'active' && look()));
    const stopListening = DeepLinkRouter.onStepUpLink(look);
    const stop = () => {
      clearInterval(timer);
      subscription.remove();
      stopListening();
    };
    return stop;
  }

  private get isLinkExpired() {
    return this.sinceLink.seconds > linkLifetimeSeconds;
  }

  private async requestLink(screenName: string): Promise<boolean> {
    this.closeNotice();
    // Also when no answer comes: the link may be on its way.
    this.sinceLink.restart();
    const answer = await timed(sendVerificationLink);
    if (!answer.isRight()) {
      tellLinkFailure(answer.value, screenName);
      return false;
    }
    this.hasFailed = false;
    track(screenName, 'Step Up Verification Code Requested', 'Link Sent');
    return true;
  }

  /** `onErrorClosed` follows a failure that has been read. */
  private async lookForResult(end: End, onErrorClosed?: () => void) {
    this.closeNotice();
    const answer = await timed(getStepUpResult);
    this.hasFailed = !answer.isRight();
    if (!answer.isRight()) return tellOnce(answer.value, onErrorClosed);

    const { status, result } = answer.value;
    if (status === 'completed') {
      track(waitingScreen, 'Step Up Process Completed', 'Closed');
      end(result === 'unknown' ? undefined : result);
    } else if (this.isLinkExpired) {
      track(waitingScreen, 'Step Up Verification Code Expired', 'Link Expired');
      const isResent = await FraudCheckRoutes.pushLinkExpired();
      if (!isResent) end();
    } else if (status === 'initiated') {
      track(waitingScreen, 'Step Up Service Failure');
    }
  }
}

const timed = <T>(request: () => Promise<Either<ApiFailure, T>>) =>
  withLoader(() => PerformanceMonitor.timeAction('Sentiq Verify Identity', request));

/** Who comes back to the app and to an older error does not have to close two. */
function tellOnce({ message }: ApiFailure, onClose?: () => void) {
  const isTold = OverlayRegistry.entries.some(({ name }) => name === 'Error Dialog');
  if (!isTold) showErrorDialogWithHaptics(message, 'Error', onClose);
}

function tellLinkFailure({ message, status }: ApiFailure, screenName: string) {
  if (status === 400) {
    track(screenName, 'Step Up Verification Code Request Limit Reached', 'Too Many Requests');
    showErrorDialogWithHaptics(ContentPlaceholders.fill(sentLinkTexts.limitDescription), sentLinkTexts.limitTitle);
  } else {
    track(screenName, 'Step Up Service Failure');
    showErrorDialogWithHaptics(message, alertTexts.loginPageAlertDialogTitle);
  }
}

function track(screenName: string, action: string, stepUpJourney?: ActionDetails['stepUpJourney']) {
  AdobeAnalyticsServices.adobeTrackAction(screenName, action, { loggedIn: true, stepUpJourney });
}
