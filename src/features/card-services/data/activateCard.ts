import type { CardOwner } from '@/components/card-owner/CardOwner';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { jsonObjectOf } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import type { HttpResponse } from '@/core/network/http';
import {
  field,
  flag,
  integer,
  listOf,
  nested,
  optionalNested,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';
import { AccountVantelEligibility } from '@/features/enrolments/controllers/offerAccountVantel';

/** A card that has come by mail, with what only its owner knows. */
export interface NewCard extends CardOwner {
  /** Four digits, month and year. */
  expirationDate: string;
}

const CardholderName = record('CardholderName', { firstName: text(), lastName: text() });
type CardholderName = RecordOf<typeof CardholderName>;

export const fullNameOf = ({ firstName, lastName }: CardholderName) => `${firstName} ${lastName}`.trim();

/** The card of an authorized buyer, which waits to be activated, too. */
export const BuyerCard = record('NotActivatedAuthBuyerCard', { name: nested(CardholderName), authSeqNo: integer() });
export type BuyerCard = RecordOf<typeof BuyerCard>;

const CardActivationResult = record('CardActivationResult', {
  name: nested(CardholderName),
  wasActivated: flag('primaryCardAlreadyActivated'),
  hasOnlineAccess: field('currentWebUser', value => value === 'Y', false),
  buyerCards: listOf(BuyerCard, 'notActivatedAuthBuyerCardList'),
});

const CardActivationResponse = record('CardActivationResponse', {
  accountVantel: nested(AccountVantelEligibility),
  aluToken: text(),
  cardActivation: optionalNested(CardActivationResult),
});

/**
 * Activates the card of an account's holder. Before sign-in and after it the bank wants the same headers, without a
 * token.
 */
export const activateCard = (card: NewCard) =>
  api.post('/card-activation/activatecard', addEventData(proofOf(card)), readActivation, {
    headers: () => ApiUrlBuilder.buildPublicHeaders({ full: true }),
    endsWithSession: true,
  });

/** With which the bank knows the holder, here and when the buyers' cards follow. */
export const proofOf = ({
  cardNumber,
  zipCode,
  expirationDate,
  identificationType,
  identificationNumber,
}: NewCard) => ({
  accountNumber: { panNumber: cardNumber },
  zip: zipCode,
  expirationDate: { mm: expirationDate.slice(0, 2), yy: expirationDate.slice(2) },
  identification: { type: identificationType, number: identificationNumber },
});

function readActivation(response: HttpResponse) {
  const { cardActivation, ...others } = CardActivationResponse.decode(jsonObjectOf(response));
  if (!cardActivation) throw new TypeError('The answer does not say what has become of the card');
  return { ...cardActivation, ...others };
}

export type CardActivation = ReturnType<typeof readActivation>;
