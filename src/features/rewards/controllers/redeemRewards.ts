import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import type { AmountInCents } from '@/core/records/conversions';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { CatalogItemRepository, getCatalogItem } from '../data/catalogItem';
import { sendDirectDeposit, sendStatementCredit } from '../data/redemptions';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import { RewardsController } from './RewardsController';
import { SentRedemptions } from './SentRedemptions';

/** What one tap has taken from the page. */
export interface Redemption {
  amount: AmountInCents;
  /** In cents or points. */
  balance: number | null;
  /** What the amount costs, where the worth of a point is known. */
  points?: number;
  /** Where it is deposited; without one it is credited to the statement. */
  bankAccountId?: string;
}

/**
 * Redeems once. "unknown" means that nobody can tell whether the bank has done it, "changed" that nothing was sent: there
 * is less than the page has said, or the amount costs other points now. Call it below a loader.
 */
export async function redeemRewards(
  redemption: Redemption,
): Promise<Either<ApiFailure, 'done' | 'unknown' | 'changed'>> {
  const { amount, bankAccountId } = redemption;
  const isCredit = bankAccountId === undefined;
  const summary = controllerOf(RewardsSummaryRepository);
  const rewards = controllerOf(RewardsController);
  // Without a network nothing is sent, and the balance of this moment tells later what has become of it. The bank takes
  // the item that it offers now, at what a point is worth now.
  const [known, item] = await Promise.all([summary.load(), isCredit ? getCatalogItem() : undefined]);
  if (!known.isRight()) return left(known.value);
  const { balance, hasPoints } = rewards;
  // An earlier redemption may have come through meanwhile.
  if (Number(balance) < Number(redemption.balance)) return right('changed');
  if (item && !item.isRight()) return left(item.value);
  // An excuse in its place, or half an item, changes nothing on the page, where people can try again.
  const offered = item?.value.conversionRate ? item.value : undefined;
  if (offered) controllerOf(CatalogItemRepository).show(offered);
  const rewardId = offered?.rewardId ?? '';
  const points = rewards.pointsFor(amount) ?? 0;
  if (isCredit && !(rewardId && points)) return left(new ApiFailure());
  if (isCredit && hasPoints && points !== redemption.points) return right('changed');

  const cost = hasPoints ? points : amount;
  const sent = controllerOf(SentRedemptions);
  sent.add(cost);
  const answer = await (isCredit
    ? sendStatementCredit({ rewardId, amount, points })
    : sendDirectDeposit({ bankAccountId, amount, owner: ownerName() }));
  const others = [controllerOf(AccountSummaryCache)];
  const outcome = await outcomeOf(answer, summary, () => sent.areShown, others, 'redemption');
  if (!outcome.isRight()) sent.takeBack(cost);
  return outcome;
}

/** What can be redeemed is known then: the balance, what it is worth, and how much is owed. */
export async function loadRedeemable(): Promise<Either<ApiFailure, true>> {
  const [item, ...others] = await Promise.all([
    getItemWithRate(),
    controllerOf(RewardsSummaryRepository).get(),
    controllerOf(AccountSummaryCache).get(),
  ]);
  for (const answer of others) if (!answer.isRight()) return left(answer.value);
  if (controllerOf(RewardsController).redeemableAmount !== undefined) return right(true);
  // Dollars can do without the item, points cannot.
  return left(item.isRight() ? new ApiFailure() : item.value);
}

/** The bank is asked again while it has not told what a point is worth. */
const getItemWithRate = () => {
  const items = controllerOf(CatalogItemRepository);
  return controllerOf(RewardsController).dollarsPerPoint === undefined ? items.load() : items.get();
};

function ownerName(): string {
  const { firstName = '', lastName = '' } = controllerOf(SharedDataRepository).value ?? {};
  return `${firstName} ${lastName}`;
}
