import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { optionalCents, optionalDecimal, type RecordOf, record, text } from '@/core/records/record';

/** What can be redeemed: from which amount on, and what a point is worth. */
export const CatalogItem = record('CatalogItem', {
  rewardId: text(),
  /** Dollars for a point. */
  conversionRate: optionalDecimal(),
  minimumRedeemableRewardAmount: optionalCents(),
});
export type CatalogItem = RecordOf<typeof CatalogItem>;

export const getCatalogItem = () =>
  api.post('/rewards/catalogItems', undefined, CatalogItem, {
    headers: ApiUrlBuilder.buildAuthHeaderMap,
    timeoutMs: 10_000,
  });

export class CatalogItemRepository extends Fetched<CatalogItem> {
  static readonly lifetime = 'session';

  constructor() {
    super(getCatalogItem);
  }
}
