import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { ProfileController } from '@/features/profile/controllers/ProfileController';
import type { ProfileInfo } from '@/features/profile/data/profileInfo';
import { addAuthorizedBuyer, buyerName, type NewAuthorizedBuyer } from '../data/authorizedBuyers';

/**
 * Lets the bank give somebody a card of the account. "unknown" means that nobody can tell whether it has taken the
 * request. Call it below a loader.
 */
export async function orderBuyerCard(buyer: NewAuthorizedBuyer): Promise<Either<ApiFailure, 'added' | 'unknown'>> {
  const { profileInfo } = controllerOf(ProfileController);
  const summary = controllerOf(AccountSummaryCache);
  const name = buyerName({ middleInitial: '', ...buyer.name });
  const count = ({ authBuyer }: ProfileInfo) => authBuyer.authBuyers.filter(known => buyerName(known) === name).length;
  const before = profileInfo.value;

  const answer = await addAuthorizedBuyer(buyer);
  // New buyers can take days to appear: who is not there yet may be on the way.
  const isNew = (profile: ProfileInfo) => (before && count(profile) > count(before)) || undefined;
  const outcome = await outcomeOf(answer, profileInfo, isNew, [summary], 'newBuyer');
  if (!outcome.isRight()) return left(outcome.value);
  if (outcome.value === 'unknown') return right(outcome.value);
  if (answer.isRight()) await profileInfo.load();
  if (summary.value) summary.show({ ...summary.value, numberOfAuthBuyers: summary.value.numberOfAuthBuyers + 1 });
  return right('added');
}
