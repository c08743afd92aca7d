import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { refuseWithoutNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { AccountDetailsNotifier, type AccountVantelStatus } from '@/core/account/AccountDetailsNotifier';
import { controllerOf } from '@/core/scopes/useController';
import { shareRunning } from '@/core/util/shareRunning';
import { ProfileController } from '@/features/profile/controllers/ProfileController';
import { router } from '@/navigation/Router';
import { printPdf } from '@/platform/printPdf';
import { confirmUnenrollment } from '../components/confirmUnenrollment';
import { changeAccountVantel, pendingStatus } from '../data/accountVantel';
import { accountVantelAgreementHtml } from '../texts/accountVantelAgreement';
import { accountVantelOfferTexts } from '../texts/accountVantelOfferTexts';
import { accountVantelNewsTexts as news } from '../texts/accountVantelPageTexts';
import { fillVantelLabel } from './fillVantelLabel';

/** By these names analytics knows the two changes. */
const actions = { enroll: 'Enroll in Account Vantel', unEnroll: 'Unenroll in Account Vantel' };

/** Enrolls a signed-in account in payment protection, or ends that. */
export class AccountVantelController {
  readonly form = new FormState({ isAgreed: false });

  get isEnrolled(): boolean {
    return (pendingStatus() ?? controllerOf(AccountDetailsNotifier).accountVantelStatus) === 'enroll';
  }

  get agreementHtml(): string {
    return accountVantelAgreementHtml(controllerOf(AccountDetailsNotifier).accountVantelType);
  }

  /** For the page that opens: asks how far the last change is, and says so when the bank takes no other. */
  readonly explainPending = async () => {
    const { location } = router;
    const answer = await controllerOf(ProfileController).profileInfo.refresh();
    const pending = answer.fold(() => undefined, pendingStatus);
    if (pending && router.location === location) showAppErrorDialog(refuseDuring(pending), { title: news.sorry });
  };

  /** The one change that is possible now. A second tap joins the first. */
  readonly change = shareRunning(async () => {
    const { profileInfo } = controllerOf(ProfileController);
    // The page also opens without it, and another change may be under way.
    if (!profileInfo.value) await withLoader(profileInfo.get);
    const pending = pendingStatus();
    if (pending) {
      refuseDuring(pending);
      return tellThatItIsPending();
    }
    const wanted = this.isEnrolled ? 'unEnroll' : 'enroll';
    const isAgreed = this.isEnrolled || this.form.values.isAgreed;
    if (!this.form.accept({ isAgreed: isAgreed ? undefined : fillVantelLabel(accountVantelOfferTexts.consentError) }))
      return;
    track(actions[wanted]);
    if (wanted === 'unEnroll' && !(await confirmUnenrollment())) return;
    if (refuseDuringCardUpgrade() || (await refuseWithoutNetwork())) return;
    const isDone = await this.form.send(async () => {
      const answer = await changeAccountVantel(wanted);
      if (!answer.isRight()) track(actions[wanted], answer.value.message);
      return answer;
    }, news.sorry);
    if (isDone) tellOfChange(wanted);
  });

  readonly print = () => {
    track('Account Vantel Print Terms');
    return printPdf(this.agreementHtml);
  };
}

/** While the one change is under way the other is refused. Gives the words for it, which analytics hears, too. */
function refuseDuring(pending: AccountVantelStatus): string {
  const [action, words] =
    pending === 'enroll' ? [actions.unEnroll, news.cannotUnenroll] : [actions.enroll, news.cannotEnroll];
  const message = fillVantelLabel(words);
  track(action, message);
  return message;
}

const track = (action: string, errorMessageContent?: string) =>
  AdobeAnalyticsServices.adobeTrackAction('Account Vantel', action, { loggedIn: true, errorMessageContent });

const addBanner = (banner: { alertType: 'importantAlert' | 'generalAlert'; alertTitle: string; content: string }) =>
  controllerOf(AlertBannerManager).addAlert({ ...banner, alertId: 'account-vantel-change', page: 'accountVantel' });

const tellThatItIsPending = () =>
  addBanner({ alertType: 'importantAlert', alertTitle: news.pendingTitle, content: fillVantelLabel(news.pending) });

function tellOfChange(wanted: AccountVantelStatus) {
  const isEnrollment = wanted === 'enroll';
  if (isEnrollment) track('Account Vantel Enrollment Successful');
  addBanner({
    alertType: 'generalAlert',
    alertTitle: fillVantelLabel(isEnrollment ? news.enrolledTitle : news.unenrolledTitle),
    content: fillVantelLabel(isEnrollment ? news.enrolled : news.unenrolled),
  });
}
