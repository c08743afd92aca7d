import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import type { Either } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { BalanceTransferSubmitResponse, submitBalanceTransfer } from '../data/balanceTransfer';
import { type BalanceTransferHistoryItem, BalanceTransferHistoryRepository } from '../data/balanceTransferHistory';
import { BalanceTransferController } from './BalanceTransferController';
import type { ReviewedTransfer } from './NewBalanceTransfer';

/**
 * Sends a transfer once, and gives what can be transferred from now on. "unknown" means that nobody can tell whether
 * the bank has it. Call it below a loader.
 */
export async function sendTransfer(
  transfer: ReviewedTransfer,
): Promise<Either<ApiFailure, BalanceTransferSubmitResponse | 'unknown'>> {
  const history = controllerOf(BalanceTransferHistoryRepository);
  const { offers } = controllerOf(BalanceTransferController);
  const count = (transfers: readonly BalanceTransferHistoryItem[]) =>
    transfers.filter(
      ({ amount, accountNoEndingIn }) => amount === transfer.amount && accountNoEndingIn === transfer.accountNoEndingIn,
    ).length;
  const before = history.value;

  const answer = await submitBalanceTransfer(transfer, transfer.payee);
  // One that is not there yet may be on the way.
  const isNew = (transfers: readonly BalanceTransferHistoryItem[]) =>
    (before && count(transfers) > count(before)) || undefined;
  const outcome = await outcomeOf(answer, history, isNew, [controllerOf(AccountSummaryCache), offers], 'transfer');
  return outcome.map(result => {
    if (result === 'unknown') return result;
    history.drop();
    return answer.getOrElse(() => BalanceTransferSubmitResponse.empty);
  });
}
