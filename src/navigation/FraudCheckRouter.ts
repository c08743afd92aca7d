import type { ActionDetails } from '@/analytics/ActionDetails';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { asSending } from '@/components/loader/Sendings';
import { issuer } from '@/content/issuer';
import { html, pageTexts, text } from '@/content/pageTexts';
import { telAnchor } from '@/content/placeholders/contactLinks';
import { type ApiFailure, StepUpRequiredFailure } from '@/core/network/ApiFailure';
import { FraudPathType } from '@/core/network/FraudPathType';
import type { Either } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { FraudCheckRoutes } from './destinations/FraudCheckRoutes';

const texts = pageTexts('commonDialogsAndErrors', {
  refusedTitle: text('sentiq-red-path-alert-title', 'We were unable to complete this action.'),
  refusedDescription: html(
    'sentiq-red-path-alert-desc',
    `<p>For help, please call us at ${telAnchor(issuer.customerCarePhone)}<br>(TDD/TTY: ${telAnchor(issuer.tddTtyPhone)}).</p>`,
  ),
});

/** For the banner that tells of a refusal. */
const page = 'identityaccessmanagementActivation';

/** By these names the bank's measurements know what was asked for, and on which page. */
export interface QuestionedRequest {
  triggerAction: string;
  screenName: string;
}

/** The way of requests before which the bank may want to know who sends them. */
export const FraudCheckRouter = {
  /**
   * Sends such a request. If the bank asks, the cardholder proves who they are, and the request goes once more.
   * `request` sends one fixed body below a loader of its own: never call this below a loader, which would cover the
   * pages. Undefined means that the cardholder was refused, which a banner tells, or has given up: the form stays as it
   * is. Pages outside the signed-in tabs show that banner with `AlertBanner`.
   *
   *     const answer = await FraudCheckRouter.send(() => withLoader(() => sendName(name)), {
   *       triggerAction: 'Edit Name',
   *       screenName: 'Edit Name',
   *     });
   */
  send<T>(request: () => Promise<Either<ApiFailure, T>>, names: QuestionedRequest) {
    FraudCheckRouter.closeRefusal();
    return asSending(() => sendChecked(request, names));
  },

  /** What became of an earlier try is no news beside the next one, also where that needs no check. */
  closeRefusal() {
    controllerOf(AlertBannerManager).removeAlertsOfPage(page);
  },
};

async function sendChecked<T>(
  request: () => Promise<Either<ApiFailure, T>>,
  names: QuestionedRequest,
): Promise<Either<ApiFailure, T> | undefined> {
  const answer = await request();
  if (answer.isRight() || !(answer.value instanceof StepUpRequiredFailure)) return answer;
  const result = await checkIdentity(answer.value, names);
  if (result === 'green' || result === 'yellow') return sendChecked(request, names);
  if (result === 'red') tellRefusal(names);
  return undefined;
}

/** Gives what the bank finds; undefined when the cardholder has given up. */
async function checkIdentity({ code, stepUp }: StepUpRequiredFailure, names: QuestionedRequest) {
  // The link that proves it is sent to signed-in people only.
  if (FraudPathType.fromErrorCode(code) === 'red' || !session.isOpen) return 'red';
  track('Step Up Process Started', 'Verify Identity', names);
  return FraudCheckRoutes.pushVerifyIdentity({ mobilePhoneLastFour: stepUp.mobilePhoneLastFour });
}

function tellRefusal(names: QuestionedRequest) {
  track('Show Red Path Error Event', 'Closed', names);
  controllerOf(AlertBannerManager).addAlert({
    page,
    alertType: 'importantAlert',
    alertTitle: texts.refusedTitle,
    content: texts.refusedDescription,
  });
}

function track(
  action: string,
  stepUpJourney: ActionDetails['stepUpJourney'],
  { screenName, triggerAction }: QuestionedRequest,
) {
  const details = { loggedIn: true, stepUpTriggerAction: triggerAction, stepUpJourney };
  AdobeAnalyticsServices.adobeTrackAction(screenName, action, details);
}
