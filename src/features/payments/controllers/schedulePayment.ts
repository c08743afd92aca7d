import { fillText } from '@/content/placeholders/fillValues';
import { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import {
  addScheduledPayment,
  ScheduledPaymentConfirmation,
  type ScheduledPaymentRequest,
  updateScheduledPayment,
  type ValidatePaymentResponse,
  validatePayment,
} from '../data/oneTimePayment';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { sourceAndDateTexts as texts } from '../texts/sourceAndDateTexts';
import { cutOffTimeText } from './paymentDays';

/**
 * Schedules a payment, or changes the one with the given id, after a fresh yes of the bank's check and never without.
 * "unknown" means that nobody can tell whether it was scheduled. Call it below a loader.
 */
export async function schedulePayment(
  payment: ScheduledPaymentRequest,
  editedId?: string,
): Promise<Either<ApiFailure, ScheduledPaymentConfirmation | 'unknown'>> {
  const check = (await validatePayment(payment, editedId)).flatMap(refusalOf);
  if (!check.isRight()) return left(check.value);

  const answer = await (editedId === undefined
    ? addScheduledPayment(payment)
    : updateScheduledPayment(payment, editedId));
  const outcome = await outcomeOf(answer, () => isScheduled(payment));
  if (outcome === 'refused') return answer;
  const scheduled = controllerOf(SchedulePaymentRepository);
  scheduled.drop();
  if (outcome === 'unknown') return right('unknown');
  void scheduled.get();
  return right(answer.getOrElse(() => ScheduledPaymentConfirmation.empty));
}

function refusalOf(check: ValidatePaymentResponse): Either<ApiFailure, true> {
  if (check.hasPaymentAlreadyExistsError) return left(new ApiFailure(texts.billpayValidationErrorText));
  if (!check.hasPaymentSourceDateAcceptedError) return right(true);
  return left(new ApiFailure(fillText(texts.billpayValidationDateErrorText, { dueTime: cutOffTimeText() })));
}

/** The check has said that there was none before. */
async function isScheduled({ accountId, amount, date }: ScheduledPaymentRequest): Promise<boolean | undefined> {
  const payments = await controllerOf(SchedulePaymentRepository).load();
  if (!payments.isRight()) return undefined;
  return payments.value.some(
    payment => payment.accountId === accountId && payment.amount === amount && payment.tranDate === date,
  );
}
