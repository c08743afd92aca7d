/*
 * Reads which of the account's cards can be replaced, picks out those whose successor is on its
 * way, and orders a new card. Reading and ordering share one path: a GET fills
 * ReplaceCardRepository, a POST carries the chosen account and the reason. Nothing here hands the
 * answer to an order on to the repository, so a caller that needs the new state has to see to it.
 */
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { confirmedBy, keptAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import { Fetched } from '@/core/network/Fetched';
import type { HttpResponse } from '@/core/network/http';
import { jsonWithNumericIds } from '@/core/records/json';
import { dateTime, flag, listOf, memberOf, optionalNested, type RecordOf, record, text } from '@/core/records/record';

/** How far a new card has come. */
export const ReplaceTrackerSteps = { requested: 'REQ', shipped: 'SHIP', outForDelivery: 'OFD' } as const;
export type ReplaceTrackerSteps = keyof typeof ReplaceTrackerSteps;

const ReplaceCardTracking = record('ReplaceCardTracking', {
  replacementRequestedDate: dateTime(),
  expectedDeliveryDate: dateTime(),
  address: text(),
  trackingNumber: text(),
  deliveryStatus: memberOf<ReplaceTrackerSteps>(ReplaceTrackerSteps, 'requested'),
});
export type ReplaceCardTracking = RecordOf<typeof ReplaceCardTracking>;

/** One of the account's cards, whether it can be replaced, and where its successor is. */
export const ReplaceCardEntry = record('ReplaceCardEntry', {
  mdsAccountId: text(),
  lastFourDigitsOfAccountId: text(),
  name: text(),
  primaryCardHolder: flag(),
  cardLocked: flag(),
  activeReplacement: flag(),
  cardReplacementForABAllowed: flag(),
  cardReplacementInfo: optionalNested(ReplaceCardTracking),
});
export type ReplaceCardEntry = RecordOf<typeof ReplaceCardEntry>;

const ReplaceCardInfo = record('ReplaceCardInfo', {
  cardReplacementDetails: listOf(ReplaceCardEntry),
  replaceAnotherAllowed: flag(),
});
export type ReplaceCardInfo = RecordOf<typeof ReplaceCardInfo>;

const path = '/card-services/replace-card';

const getReplaceCards = () => api.get(path, keptAnswer(ReplaceCardInfo));

/** Which cards can be replaced, and which new ones are on their way. */
export class ReplaceCardRepository extends Fetched<ReplaceCardInfo> {
  static readonly lifetime = 'session';

  constructor() {
    super(getReplaceCards);
  }
}

/** A card whose successor is on its way. */
export type CardOnTheWay = ReplaceCardEntry & { cardReplacementInfo: ReplaceCardTracking };

/**
 * Both conditions count: an entry marked activeReplacement whose cardReplacementInfo is null is
 * left out. The type guard rests on that null check, so callers can read the tracking data without
 * testing it again.
 */
export const cardsOnTheWay = ({ cardReplacementDetails }: ReplaceCardInfo): CardOnTheWay[] =>
  cardReplacementDetails.filter(
    (card): card is CardOnTheWay => card.activeReplacement && card.cardReplacementInfo !== null,
  );

/** What has happened to the old card. */
export const ReasonCode = {
  lostAndStolen: 'LOST_STOLEN',
  damage: 'DAMAGED',
  neverArrived: 'CARD_NEVER_ARRIVED',
} as const;
export type ReasonCode = keyof typeof ReasonCode;

export const CardReplacementResponse = record('CardReplacementResponse', {
  replaceAnotherAllowed: flag(),
  /** Empty while the holder's own card keeps its number. */
  primaryCardNewLastFourDigits: text(),
});
export type CardReplacementResponse = RecordOf<typeof CardReplacementResponse>;

export const createCardReplacementRequest = (accountId: string, reason: ReasonCode) => {
  // The app's name for the reason is turned into the bank's code here: 'damage' goes out as
  // 'DAMAGED'. This runs before timeAction is called, so it is no part of the timed action.
  const request = addEventData({ accountId, reasonCode: ReasonCode[reason] });
  return PerformanceMonitor.timeAction('Replace Card Submit', () =>
    api.post(path, jsonWithNumericIds(request, 'accountId'), readOrder),
  );
};

/**
 * The response goes through confirmedBy first, with the names of both fields of the record, and
 * decode gets what that returns; if it throws, no record is made.
 */
const readOrder = (response: HttpResponse) =>
  CardReplacementResponse.decode(confirmedBy('replaceAnotherAllowed', 'primaryCardNewLastFourDigits')(response));
