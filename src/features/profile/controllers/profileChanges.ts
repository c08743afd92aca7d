import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import type { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { SharedData } from '@/core/models/SharedData';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { router } from '@/navigation/Router';
import { editPhoneTexts } from '../texts/editPhoneTexts';

/**
 * Sends a change before which the bank may want to know who is asking; by `name` its measurements know the change and
 * its page. Undefined unless the bank has taken it: whatever stands against that has been told.
 */
export async function sendProfileChange<Values extends object, T>(
  form: FormState<Values>,
  name: string,
  request: () => Promise<Either<ApiFailure, T>>,
): Promise<T | undefined> {
  if (refuseDuringCardUpgrade()) return undefined;
  return form.submit(
    () => FraudCheckRouter.send(() => withLoader(request), { triggerAction: name, screenName: name }),
    alertTexts.loginPageAlertDialogTitle,
  );
}

/**
 * The same for a change that the account will show. After a failure the account is asked for anew, and for some minutes
 * more while that is unclear: it counts as failed only if it does not show there.
 */
export const sendContactChange = <Values extends object>(
  form: FormState<Values>,
  name: string,
  request: () => Promise<Either<ApiFailure, unknown>>,
  isShown: (account: SharedData) => boolean,
) =>
  sendProfileChange(form, name, async () => {
    const account = controllerOf(SharedDataRepository);
    const wasShown = !!account.value && isShown(account.value);
    const answer = (await request()).map(() => true);
    const outcome = await outcomeOf(answer, account, known => (wasShown ? undefined : isShown(known)));
    return outcome.flatMap(result => (result === 'done' ? right(true) : answer));
  });

/** Closes the page of a change that the bank has already. False when there is something to send. */
export async function closeUnchanged<Values extends object>(
  form: FormState<Values>,
  isUnchanged: (account: SharedData) => boolean,
): Promise<boolean> {
  const account = controllerOf(SharedDataRepository);
  // An earlier change may still arrive: only what is sent after it counts.
  if (!account.value || account.isInDoubt || !isUnchanged(account.value)) return false;
  // The answer to an earlier change may have got lost.
  let isToBeSent = false;
  const current = await form.submit(async () => {
    const answer = await withLoader(account.load);
    isToBeSent = answer.isRight() && !isUnchanged(answer.value);
    // To the form an answer would mean that the bank has what was typed, which could then get lost without a question.
    return isToBeSent ? undefined : answer;
  }, alertTexts.loginPageAlertDialogTitle);
  if (current) {
    router.pop();
    controllerOf(AlertBannerManager).addAlert({ content: editPhoneTexts.noChanges });
  }
  return !isToBeSent;
}

/** Shows at once what the bank has taken, and asks what follows for the account, as the end of a banner. */
export function showProfileChange(name: string, change: Partial<SharedData> = {}) {
  trackProfileChange(name);
  const account = controllerOf(SharedDataRepository);
  account.update(change);
  void account.load();
}

export const trackProfileChange = (name: string) =>
  AdobeAnalyticsServices.adobeTrackAction(name, 'Profile Update Success', {
    loggedIn: true,
    profileFunctionUpdated: name,
  });

const confirmed = {
  Email: { isEmailConfirmed: true, isEmailStatusUnconfirmedOrPending: false },
  Text: {
    isMobilePhoneConfirmed: true,
    isMobilePhoneStatusUnconfirmedOrPending: false,
    isMobilePhoneStatusUnconfirmedOrPendingOrNew: false,
  },
};

/** An address or number counts from now on; the card alerts wait for that. */
export function finishConfirmation(kind: keyof typeof confirmed, fromCardAlerts: boolean) {
  controllerOf(SharedDataRepository).updateSettings(confirmed[kind]);
  if (fromCardAlerts) {
    const action = `Card Alerts ${kind} Verification Complete`;
    AdobeAnalyticsServices.adobeTrackAction('Manage Alerts', action, { loggedIn: true });
  }
  router.pop(true);
}
