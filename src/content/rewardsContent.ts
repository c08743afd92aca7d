import { listOf, record } from '@/core/records/record';
import { contentStore } from './contentStore';
import { CardPerksBlock, CatalogBlock, MoreDetails, RewardsCategory } from './documents/RewardsContent';
import type { SubCapabilityId } from './SubCapabilityId';

const RewardsPage = record('RewardsPage', {
  catalog: listOf(CatalogBlock),
  cardPerks: listOf(CardPerksBlock),
  moreDetails: listOf(MoreDetails, 'more_details'),
});
const rewardsPage = () => contentStore.document('rewardDetailPage')?.part('page', RewardsPage);

/** What partners offer on the rewards page; an empty block when the brand has none. */
export const rewardCardPerks = (): CardPerksBlock => rewardsPage()?.cardPerks[0] ?? CardPerksBlock.empty;

export const rewardCatalog = (): CatalogBlock => rewardsPage()?.catalog[0] ?? CatalogBlock.empty;

/** The small print of the programme, if the brand has some. */
export const programMoreDetails = (): MoreDetails | undefined =>
  contentStore
    .document('rewardProgramDetailPage')
    ?.part('page', RewardsPage)
    ?.moreDetails.findLast(({ moreDetailsId }) => moreDetailsId === 'get_rewarded_more_details');

/** The benefits of the main card or of the further ones. */
export const rewardsBenefits = (page: SubCapabilityId): RewardsCategory =>
  contentStore.document(page)?.part('rewards', RewardsCategory) ?? RewardsCategory.empty;

/** Where the brand keeps its rewards terms; empty when the app has to show them itself. */
export function rewardsTermsUrl(): string {
  for (const { legal } of contentStore.brandDocuments.values()) {
    const terms = legal?.content.find(document => document.id === 'reward');
    if (terms?.url) return terms.url;
  }
  return '';
}
