import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { keptAnswerOrNothing } from '@/core/network/answers';
import { api } from '@/core/network/api';
import type { HttpResponse } from '@/core/network/http';
import { bankDay } from '@/core/records/bankDay';
import { listOf, memberOf, optionalCents, optionalDecimal, optionalText, record } from '@/core/records/record';
import { complete } from './complete';

/** Whether the rate can change; the words stand in the offer's texts. */
const rateTypes = { variable: 'V', fixed: 'F' } as const;

const OfferFields = record('BalanceTransferOffer', {
  promoId: optionalText(),
  /** The last day on which it can be accepted. */
  btOfferEndDate: bankDay(),
  /** In percent, for so many months. */
  promoApr: optionalDecimal(),
  promoMonths: optionalDecimal(),
  promoEndDate: bankDay(),
  /** What the rest costs from then on. */
  regularApr: optionalDecimal(),
  rateType: memberOf<keyof typeof rateTypes>(rateTypes, 'variable'),
  /** The fee in percent of the amount, and its least. */
  promoFeePercent: optionalDecimal(),
  promoMinFeeAmount: optionalCents(),
  minTransferAmount: optionalCents(),
  maxTransferAmount: optionalCents(),
  availableCredit: optionalCents(),
});

const Offers = record('BalanceTransferOffers', { offers: listOf(OfferFields) });

/** The terms on which somebody can move here what they owe on another card. */
export type BalanceTransferOffer = ReturnType<typeof offersOf>[number];

const offersOf = (response: HttpResponse) => keptAnswerOrNothing(Offers)(response).offers.map(offer => complete(offer));

export const getBalanceTransferOffers = () =>
  PerformanceMonitor.timeAction('Balance Transfer Offer', () => api.get('/balance-transfer/offers', offersOf));
