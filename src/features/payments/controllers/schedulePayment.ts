import { when } from 'mobx';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { unlessLoggedOut } from '@/core/session/unlessLoggedOut';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import {
  addScheduledPayment,
  ScheduledPaymentConfirmation,
  type ScheduledPaymentRequest,
  updateScheduledPayment,
  type ValidatePaymentResponse,
  validatePayment,
} from '../data/oneTimePayment';
import { type ScheduledPayment, SchedulePaymentRepository } from '../data/scheduledPayments';
import { rememberUnclearPayment } from '../data/unclearPayment';
import { refusalTexts, sourceAndDateTexts as texts } from '../texts/sourceAndDateTexts';
import { cutOffTimeText } from './paymentDays';

/** Marks the failure after which the payment needs a later day. */
export const dayIsOver = 'dayIsOver';

/**
 * Schedules a payment, or changes the one with the given id, after a fresh yes of the bank's check and never without.
 * "unknown" means that nobody can tell whether it was scheduled. Call it below a loader.
 */
export async function schedulePayment(
  payment: ScheduledPaymentRequest,
  editedId?: string,
): Promise<Either<ApiFailure, ScheduledPaymentConfirmation | 'unknown'>> {
  const scheduled = controllerOf(SchedulePaymentRepository);
  const check = await validatePayment(payment, editedId);
  const refusal = check.isRight() ? refusalOf(check.value) : check.value;
  if (refusal) {
    // What stands against it may be a payment that the list does not have yet.
    void scheduled.load();
    return left(refusal);
  }

  const isNew = editedId === undefined;
  // Before it is sent: many close the app while they wait for the answer.
  if (isNew) await unlessLoggedOut(rememberUnclearPayment());
  const answer = await (isNew ? addScheduledPayment(payment) : updateScheduledPayment(payment, editedId));
  const outcome = await outcomeOf(
    answer,
    scheduled,
    payments => isScheduled(payments, payment),
    // The shared data say whether a payment is still due.
    [controllerOf(AccountSummaryCache), controllerOf(SharedDataRepository)],
    isNew ? 'payment' : undefined,
  );
  if (isNew) forgetWhenClear(scheduled, payment);
  if (!outcome.isRight()) return left(outcome.value);
  if (outcome.value === 'unknown') return right(outcome.value);
  scheduled.drop();
  void scheduled.get();
  return right(answer.getOrElse(() => ScheduledPaymentConfirmation.empty));
}

/** A session that ends before the doubt leaves it to the next. That nobody looks for the payment any more ends none. */
function forgetWhenClear(scheduled: SchedulePaymentRepository, payment: ScheduledPaymentRequest) {
  const isClear = () => !scheduled.unclear.isUnsettled('payment') || isScheduled(scheduled.value ?? [], payment);
  when(isClear, () => void SecureStorageService.deleteUnclearPayment(), { signal: session.scope.signal });
}

function refusalOf(check: ValidatePaymentResponse): ApiFailure | undefined {
  if (check.hasPaymentAlreadyExistsError) {
    return new ApiFailure(texts.billpayValidationErrorText || refusalTexts.alreadyExists);
  }
  if (!check.hasPaymentSourceDateAcceptedError) return undefined;
  const reason = texts.billpayValidationDateErrorText || refusalTexts.dayIsOver;
  return new ApiFailure(fillText(reason, { dueTime: cutOffTimeText() }), dayIsOver);
}

/** The check has said that there was none before. */
const isScheduled = (payments: readonly ScheduledPayment[], { accountId, amount, date }: ScheduledPaymentRequest) =>
  payments.some(payment => payment.accountId === accountId && payment.amount === amount && payment.tranDate === date);
