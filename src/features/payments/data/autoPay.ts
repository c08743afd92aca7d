import { reaction } from 'mobx';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { ApiFailure } from '@/core/network/ApiFailure';
import { confirmedBy, keptAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { outcomeOf } from '@/core/network/outcomeOf';
import type { AmountInCents } from '@/core/records/conversions';
import { sameValue } from '@/core/records/json';
import {
  calendarDate,
  integer,
  memberOf,
  optionalCents,
  optionalInteger,
  optionalText,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';
import { type Either, left } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { type BankAccountModel, BankAccountRepository } from './bankAccounts';

/** What an automatic payment pays, and how the bank calls that. */
export const AutoPaymentType = { minimumPayment: 'MIN', statementBalance: 'BAL', otherAmount: 'FIX' } as const;
export type AutoPaymentType = keyof typeof AutoPaymentType;

/** The bank may come to pay something else than these. */
export const autoPaymentType = () =>
  memberOf<AutoPaymentType | 'unknown'>({ ...AutoPaymentType, unknown: '' }, 'unknown');

/** The automatic payment as the bank has it. */
export const AutoPayDetails = record('AutoPayDetails', {
  /** By this it is cancelled. It names no bank account. */
  enrollmentId: text('accountId'),
  paymentType: autoPaymentType(),
  paymentAmount: optionalCents(),
  nextDueDate: calendarDate(),
  /** 0 while it is not known. */
  dueDay: integer(),
  /** Only an empty text means that there is none. */
  status: optionalText(),
  accountEndingIn: text(),
  accountName: text(),
});
export type AutoPayDetails = RecordOf<typeof AutoPayDetails>;

/** The account that pays, if it is still there: the bank tells only the end of its number, and its name. */
export function payingAccount({ accountEndingIn, accountName }: AutoPayDetails): BankAccountModel | undefined {
  const accounts = controllerOf(BankAccountRepository).value ?? [];
  const alike = accounts.filter(({ endingIn }) => endingIn === accountEndingIn);
  return alike.length > 1 ? alike.find(({ name }) => name === accountName) : alike[0];
}

/** An automatic payment as the cardholder wants it. */
export interface AutoPayRequest {
  type: AutoPaymentType;
  amount: AmountInCents;
  account: BankAccountModel;
}

/** When the bank would begin with it. */
const AutoPayPreEnrollment = record('AutoPayPreEnrollment', {
  nextDueDate: calendarDate(),
  dueDay: optionalInteger(),
});
export type AutoPayPreEnrollment = RecordOf<typeof AutoPayPreEnrollment>;

const path = '/payments/recurring';

const changeAnswer = confirmedBy('autopay', 'accountSettings');

async function getAutoPay() {
  const answer = await PerformanceMonitor.timeAction('Get Auto Pay', () => api.get(path, keptAnswer(AutoPayDetails)));
  return answer.map(withStatus);
}

/** Some answers tell only by their id that it pays. */
const withStatus = (details: AutoPayDetails) => ({
  ...details,
  status: details.status ?? (details.enrollmentId ? 'ENROLLED' : ''),
});

export const preEnrollAutoPay = (request: AutoPayRequest) =>
  api.post(`${path}/pre-enroll`, bodyOf(request), AutoPayPreEnrollment);

/** The bank wants all of these, those without a value, too. */
const bodyOf = ({ type, amount, account }: AutoPayRequest) => ({
  accountId: account.id,
  paymentType: AutoPaymentType[type],
  paymentAmount: amount / 100,
  nextDueDate: null,
  dueDay: null,
  status: null,
  accountEndingIn: null,
  accountName: null,
});

/** Home and menus go by the summary, which may be from before. */
function correctSummary(details?: AutoPayDetails) {
  const summary = controllerOf(AccountSummaryCache);
  if (!details || !summary.value) return;
  const { autopay } = summary.value;
  const { status, nextDueDate } = details;
  const current = { ...autopay, status: status ?? '', nextDueDate: nextDueDate ?? autopay.nextDueDate };
  if (sameValue(current, autopay)) return;
  summary.show({ ...summary.value, autopay: current });
  // It says why one has ended, and who may set up another.
  void controllerOf(SharedDataRepository).load();
}

/** "unknown" means that nobody can tell whether the bank has done it. */
type Outcome = 'done' | 'unknown';

/**
 * What pays the bill each month by itself. After a change every page says so at once. Change it below a loader: when
 * the bank has not answered, it is asked what has become of the change.
 */
export class AutoPayRepository extends Fetched<AutoPayDetails> {
  static readonly lifetime = 'session';
  /** The cardholder has asked the bank to cancel it. */
  wasCancelled = false;

  constructor() {
    super(getAutoPay);
    // It may have been changed elsewhere, or the summary have failed when it was.
    reaction(() => this.value, correctSummary, { signal: session.scope.signal });
  }

  /** Sets it up, or changes the one there is. */
  async enroll(request: AutoPayRequest, start: AutoPayPreEnrollment): Promise<Either<ApiFailure, Outcome>> {
    const isChange = controllerOf(AccountSummaryCache).isAutoPayEnrolled;
    const { type, amount, account } = request;
    const body = { ...bodyOf(request), ...start, accountEndingIn: account.endingIn };
    const answer = await api.post(`${path}/${isChange ? 'edit' : 'enroll'}`, body, changeAnswer);
    const isAsWanted = (details: AutoPayDetails) =>
      details.status === 'ENROLLED' &&
      details.paymentType === type &&
      (type !== 'otherAmount' || details.paymentAmount === amount) &&
      payingAccount(details)?.id === account.id;
    // The bank keeps the day of one that is only changed: after a payment it names no other until the next bill.
    const day = isChange ? {} : { nextDueDate: start.nextDueDate };
    return this.takeChange(answer, isAsWanted, { status: 'ENROLLED', ...day });
  }

  async cancel({ enrollmentId }: AutoPayDetails): Promise<Either<ApiFailure, Outcome>> {
    if (!enrollmentId) {
      // The bank has not said which one it is, and may do so by the next try.
      void this.load();
      return left(new ApiFailure());
    }
    this.wasCancelled = true;
    const answer = await PerformanceMonitor.timeAction('Unenroll Auto Pay', () =>
      api.delete(path, changeAnswer, { body: { accountId: enrollmentId } }),
    );
    return this.takeChange(answer, ({ status }) => status !== 'ENROLLED', { status: '' });
  }

  private async takeChange(
    answer: Either<ApiFailure, unknown>,
    isAsWanted: (details: AutoPayDetails) => boolean,
    change: Partial<AccountSummaryModel['autopay']>,
  ): Promise<Either<ApiFailure, Outcome>> {
    const summary = controllerOf(AccountSummaryCache);
    const sharedData = controllerOf(SharedDataRepository);
    const outcome = await outcomeOf(answer, this, isAsWanted, [summary, sharedData]);
    if (!outcome.isRight() || outcome.value === 'unknown') return outcome;
    // Whoever has one now has not cancelled it.
    if (change.status) this.wasCancelled = false;
    this.drop();
    const { value } = summary;
    if (value) summary.show({ ...value, autopay: { ...value.autopay, ...change } });
    // A banner may still tell that the bank has cancelled the former one.
    void sharedData.load();
    return outcome;
  }
}
