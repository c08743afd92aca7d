import { makeAutoObservable, runInAction } from 'mobx';
import { AppState } from 'react-native';
import type { ActionDetails } from '@/analytics/ActionDetails';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { alertTexts } from '@/content/tables/alertTexts';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { ConnectivityChecker } from '@/core/network/ConnectivityChecker';
import type { FraudPathType } from '@/core/network/FraudPathType';
import { isUnanswered } from '@/core/network/outcomeOf';
import { type Either, right } from '@/core/result/Either';
import { session } from '@/core/session/Session';
import { Stopwatch } from '@/core/util/Stopwatch';
import { shareRunning } from '@/core/util/shareRunning';
import { FraudCheckRoutes } from '@/navigation/destinations/FraudCheckRoutes';
import { DeepLinkRouter } from '@/navigation/links/DeepLinkRouter';
import { getStepUpResult, type StepUpResult, sendVerificationLink } from '../data/stepUp';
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
  private isNewLinkOffered = false;

  constructor() {
    makeAutoObservable<this, 'sinceLink' | 'isNewLinkOffered'>(
      this,
      { sinceLink: false, isNewLinkOffered: false, sendLink: false, resendLink: false, sendNewLink: false },
      { autoBind: true },
    );
  }

  // A second tap joins the first.

  /** True when the first link is on its way; a failure has been told. */
  readonly sendLink = shareRunning(() => this.requestLink(waitingScreen, sendLinkForNextPage));

  /** True when a new link is on its way after one that has expired. */
  readonly resendLink = shareRunning(() => this.requestLink(expiredScreen, sendLinkForNextPage));

  readonly sendNewLink = shareRunning(async () => {
    const isSent = await this.requestLink(waitingScreen, sendVerificationLink);
    runInAction(() => (this.isNewLinkNoticed = isSent));
  });

  closeNotice() {
    this.isNewLinkNoticed = false;
  }

  /**
   * Asks for the result every few seconds without a word, as the link may be followed on another device, and with a
   * loader when the cardholder comes back to the app or has followed the link. Gives what ends the watching.
   */
  waitForResult(onEnd: End): () => void {
    const { signal } = session.scope;
    let hasEnded = false;
    const end: End = result => {
      stop();
      onEnd(result);
    };
    const lookQuietly = shareRunning(async () => {
      const answer = await getStepUpResult();
      if (!hasEnded) answer.ifRight(found => this.follow(found, end));
    });
    const look = shareRunning(async () => {
      // Coming back to the app may just have ended the session.
      if (signal.aborted) return;
      this.closeNotice();
      const answer = await timed(getStepUpResult);
      // The page is there a moment longer, and what brought the cardholder back often comes in twos.
      if (hasEnded) return;
      answer.fold(tellOnce, found => {
        const isPending = found.status === 'initiated' && !this.isLinkExpired;
        if (isPending) track(waitingScreen, 'Step Up Service Failure');
        void this.follow(found, end);
      });
    });
    const timer = setInterval(lookQuietly, 5000);
    const subscription = AppState.addEventListener('change', state => void (state === 'active' && look()));
    const stopListening = DeepLinkRouter.onStepUpLink(look);
    const stop = () => {
      hasEnded = true;
      clearInterval(timer);
      subscription.remove();
      stopListening();
    };
    return stop;
  }

  private get isLinkExpired() {
    return this.sinceLink.seconds > linkLifetimeSeconds;
  }

  private async requestLink(screenName: string, send: typeof sendVerificationLink): Promise<boolean> {
    this.closeNotice();
    // Also when no answer comes: the link may be on its way.
    this.sinceLink.restart();
    const answer = await timed(send);
    if (!answer.isRight()) {
      tellLinkFailure(answer.value, screenName);
      return false;
    }
    track(screenName, 'Step Up Verification Code Requested', 'Link Sent');
    return true;
  }

  private async follow({ status, result }: StepUpResult, end: End) {
    if (status === 'completed') {
      track(waitingScreen, 'Step Up Process Completed', 'Closed');
      end(result === 'unknown' ? undefined : result);
    } else if (this.isLinkExpired && !this.isNewLinkOffered) {
      track(waitingScreen, 'Step Up Verification Code Expired', 'Link Expired');
      this.isNewLinkOffered = true;
      const isResent = await FraudCheckRoutes.pushLinkExpired();
      this.isNewLinkOffered = false;
      if (!isResent) end();
    }
  }
}

/** The next page waits for the link. If the bank was asked and has not answered, it may be on its way, too. */
async function sendLinkForNextPage(): ReturnType<typeof sendVerificationLink> {
  const answer = await sendVerificationLink();
  if (answer.isRight() || answer.value.isUnsent || !isUnanswered(answer.value)) return answer;
  return (await ConnectivityChecker.isConnected()) ? right(true) : answer;
}

const timed = <T>(request: () => Promise<Either<ApiFailure, T>>) =>
  withLoader(() => PerformanceMonitor.timeAction('Sentiq Verify Identity', request));

/** Who comes back to the app and to an older error does not have to close two. */
function tellOnce({ message }: ApiFailure) {
  const isTold = OverlayRegistry.entries.some(({ name }) => name === 'Error Dialog');
  if (!isTold) showErrorDialogWithHaptics(message, 'Error');
}

function tellLinkFailure({ message, status }: ApiFailure, screenName: string) {
  if (status === 400) {
    track(screenName, 'Step Up Verification Code Request Limit Reached', 'Too Many Requests');
    showErrorDialogWithHaptics(sentLinkTexts.limitDescription, sentLinkTexts.limitTitle);
  } else {
    track(screenName, 'Step Up Service Failure');
    showErrorDialogWithHaptics(message, alertTexts.loginPageAlertDialogTitle);
  }
}

function track(screenName: string, action: string, stepUpJourney?: ActionDetails['stepUpJourney']) {
  AdobeAnalyticsServices.adobeTrackAction(screenName, action, { loggedIn: true, stepUpJourney });
}
