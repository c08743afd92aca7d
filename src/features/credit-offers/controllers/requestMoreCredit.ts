import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { type CreditLimitIncreaseResponse, sendIncreaseRequest } from '../data/creditLimitIncrease';

/** The new figures of an approved request; "unknown" means that nobody can tell whether the bank has it. */
export type IncreaseOutcome = CreditLimitIncreaseResponse | 'pending' | 'unknown';

/** Asks for more credit once. Call it below a loader. */
export async function requestMoreCredit(income: number): Promise<Either<ApiFailure, IncreaseOutcome>> {
  const summary = controllerOf(AccountSummaryCache);
  const limitBefore = summary.value?.credit.creditLimit;
  const answer = (await sendIncreaseRequest(income)).flatMap(readDecision);
  const outcome = await outcomeOf(
    answer,
    summary,
    ({ credit: { cliRequested, creditLimit } }) =>
      // Another limit may be what was asked for, or not.
      cliRequested || (creditLimit === limitBefore ? false : undefined),
    [],
    'moreCredit',
  );
  return outcome.map(result => (result === 'unknown' ? result : answer.getOrElse(() => 'pending')));
}

/** An answer that decides nothing tells no more than a fault of the bank. */
function readDecision(response: CreditLimitIncreaseResponse): Either<ApiFailure, IncreaseOutcome> {
  const { cliRequestStatus, cliRequested } = response;
  if (cliRequestStatus === 'A') return right(response);
  return cliRequestStatus === 'D' || cliRequested ? right('pending') : left(new ApiFailure(undefined, undefined, 200));
}
