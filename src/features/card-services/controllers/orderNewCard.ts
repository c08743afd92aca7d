import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import {
  type CardReplacementResponse,
  createCardReplacementRequest,
  type ReasonCode,
  type ReplaceCardEntry,
  type ReplaceCardInfo,
  ReplaceCardRepository,
} from '../data/replaceCards';
import { CardLockController } from './CardLockController';

/**
 * Orders a new card in the place of one that has none on its way. "unknown" means that nobody can tell whether the bank
 * has taken the order. Call it below a loader.
 */
export async function orderNewCard(
  { mdsAccountId }: ReplaceCardEntry,
  reason: ReasonCode,
): Promise<Either<ApiFailure, CardReplacementResponse | 'unknown'>> {
  const known = controllerOf(ReplaceCardRepository);
  const isOrdered = ({ cardReplacementDetails }: ReplaceCardInfo) =>
    cardReplacementDetails.some(card => card.mdsAccountId === mdsAccountId && card.activeReplacement);

  const answer = await createCardReplacementRequest(mdsAccountId, reason);
  const { cards } = controllerOf(CardLockController);
  const outcome = await outcomeOf(answer, known, isOrdered, [cards], 'newCard');
  if (!outcome.isRight()) return left(outcome.value);
  if (outcome.value === 'unknown') return right(outcome.value);
  const found = known.value;
  known.drop();
  cards.drop();
  void cards.get();

  const response = answer.getOrElse(() => responseFrom(found));
  const { primaryCardNewLastFourDigits: accountNoEndingIn } = response;
  if (accountNoEndingIn) controllerOf(SharedDataRepository).update({ accountNoEndingIn });
  return right(response);
}

/** Stands in for an answer that got lost: it says what the bank has told afterwards. */
const responseFrom = (info?: ReplaceCardInfo): CardReplacementResponse => ({
  replaceAnotherAllowed: info?.replaceAnotherAllowed ?? false,
  primaryCardNewLastFourDigits:
    info?.cardReplacementDetails.find(({ primaryCardHolder }) => primaryCardHolder)?.lastFourDigitsOfAccountId ?? '',
});
