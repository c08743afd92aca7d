import { ApiErrorMapper, errorBodyOf } from '@/core/network/ApiErrorMapper';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { api } from '@/core/network/api';
import type { HttpResponse } from '@/core/network/http';
import { field, integer, listOf, nested, record } from '@/core/records/record';
import { BuyerCard, type NewCard, proofOf } from './activateCard';

const BuyerCardResult = record('AdditionalCardResultEntry', {
  authSeqNo: integer(),
  // Only a clear word of the bank makes a card active.
  isActive: field('lastFourDigitInvalid', value => value === false, false),
});

const BuyerCardsResponse = record('AdditionalCardActivationResponse', {
  cardActivation: nested(
    record('AdditionalCardActivationResult', { notActivatedAuthBuyerCardList: listOf(BuyerCardResult) }),
  ),
});

/** Activates cards of authorized buyers by their last digits; `card` is the holder's own, which is active already. */
export const activateBuyerCards = (card: NewCard, buyerCards: readonly { card: BuyerCard; digits: string }[]) => {
  const notActivatedAuthBuyerCardList = buyerCards.map(({ card, digits }) => ({
    ...BuyerCard.encode(card),
    lastFourDigitNumberToActivate: digits,
    lastFourDigitInvalid: false,
  }));
  const request = { ...proofOf(card), notActivatedAuthBuyerCardList };
  return api.post('/card-activation/activate-authbuyer-cards', request, readResults, {
    headers: ApiUrlBuilder.buildPublicHeaders,
    endsWithSession: true,
    check: checkResults,
  });
};

const resultsIn = (response: HttpResponse) =>
  BuyerCardsResponse.decode(errorBodyOf(response)).cardActivation.notActivatedAuthBuyerCardList;

/** Right or wrong, an answer has to name the cards; any other is a refusal without a reason. */
function checkResults(response: HttpResponse) {
  const namesCards = resultsIn(response).length > 0;
  const status = response.status === 200 && !namesCards ? 400 : response.status;
  return ApiErrorMapper.checkResponse({ ...response, status }, { acceptBadRequest: namesCards });
}

const readResults = (response: HttpResponse) => ({
  isRefusal: response.status === 400,
  /** By their `authSeqNo`. */
  activeCards: resultsIn(response).flatMap(({ authSeqNo, isActive }) => (isActive ? authSeqNo : [])),
});
