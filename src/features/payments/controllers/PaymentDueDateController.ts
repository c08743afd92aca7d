import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { fillText } from '@/content/placeholders/fillValues';
import { alertTexts } from '@/content/tables/alertTexts';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { ordinalDay } from '@/core/util/dates/dateTexts';
import { type EligibleCycle, requestDueDateChange } from '../data/paymentDueDay';
import { paymentDueDateTexts as texts } from '../texts/paymentDueDateTexts';

/** The day of the month on which payments are due, chosen anew. */
export class PaymentDueDateController {
  readonly form: FormState<{ dueDay: string; isAgreed: boolean }>;
  private readonly currentDay = controllerOf(AccountSummaryCache).value?.payment.currentDueDay;

  constructor(readonly cycles: readonly EligibleCycle[]) {
    const isOffered = cycles.some(({ cycleDueDay }) => cycleDueDay === this.currentDay);
    this.form = new FormState({ dueDay: isOffered ? String(this.currentDay) : '', isAgreed: false });
  }

  /** True when the bank moves the day; whatever stands against that has been told. */
  async submit(): Promise<boolean> {
    const { dueDay, isAgreed } = this.form.values;
    const cycle = this.cycles.find(({ cycleDueDay }) => String(cycleDueDay) === dueDay);
    const isFine = this.form.accept({
      dueDay: cycle && cycle.cycleDueDay !== this.currentDay ? undefined : texts.sameDueDateSelectedError,
      isAgreed: isAgreed ? undefined : texts.dueDateTncNotSelectedError,
    });
    if (!isFine || !cycle) return false;

    const isMoved = await this.form.send(() => moveDueDay(cycle), alertTexts.loginPageAlertDialogTitle);
    if (isMoved === 'unknown') {
      this.form.change({ isAgreed: false });
      showErrorDialogWithHaptics(texts.dueDateChangeUnknownText, alertTexts.loginPageAlertDialogTitle);
    }
    if (isMoved !== true) return false;
    controllerOf(AlertBannerManager).addAlert({
      alertTitle: texts.dueDateChangeSuccessDialogHeader,
      content: successText(cycle),
    });
    return true;
  }
}

/** Afterwards the account names the new day. "unknown" means that nobody can tell whether it will be moved. */
async function moveDueDay(cycle: EligibleCycle): Promise<Either<ApiFailure, boolean | 'unknown'>> {
  const summary = controllerOf(AccountSummaryCache);
  const isPending = ({ payment }: AccountSummaryModel) => payment.pendingDueDay === cycle.cycleDueDay;
  const answer = await requestDueDateChange(cycle);
  // The shared data say whether it can be changed again.
  const outcome = await outcomeOf(answer, summary, isPending, [controllerOf(SharedDataRepository)]);
  if (!outcome.isRight()) return left(outcome.value);
  if (outcome.value === 'unknown') return right(outcome.value);
  controllerOf(AccountDetailsNotifier).fixDueDay();
  await summary.load();
  return right(true);
}

/**
 * HTML, as banners draw it. Without the sentence that names a time until which it can be taken back: the bank does not
 * say which.
 */
const successText = ({ cycleDueDay }: EligibleCycle) =>
  fillText(texts.dueDateChangeSuccessDialogDesc.replaceAll('\\n', '<br>'), {
    dueDate: ordinalDay(cycleDueDay),
  }).replace(/[^.]*\{\{cancelDueTime\}\}[^.]*\.?/, '');
