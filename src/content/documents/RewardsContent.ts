import { listOf, optionalNested, type RecordOf, record } from '@/core/records/record';
import { filePath, htmlText, words } from './fields';

/** A "more details" text with its link. */
export const MoreDetails = record('MoreDetails', {
  moreDetails: words(),
  moreDetailsCTA: words(),
  moreDetailsCTASemantic: words(),
  moreDetailsLink: words(),
  moreDetailsCloseIconSemantic: words(),
  moreDetailsId: words(),
  moreDetailsDescription: htmlText('moreDetailsDescription'),
});
export type MoreDetails = RecordOf<typeof MoreDetails>;

/** One entry of a catalogue or card-partner block. */
export const PerkItem = record('PerkItem', {
  image: filePath('imageURL'),
  description: htmlText('description'),
  text: words(),
});
export type PerkItem = RecordOf<typeof PerkItem>;

export const CatalogBlock = record('CatalogBlock', {
  id: words(),
  title: words(),
  catalogImage: filePath('catalogImage'),
  description: htmlText('description'),
  buttonText: words(),
  catalogItems: listOf(PerkItem),
});
export type CatalogBlock = RecordOf<typeof CatalogBlock>;

/** What partners of the card offer. */
export const CardPerksBlock = record('CardPerksBlock', {
  id: words(),
  title: words(),
  backgroundImage: filePath('backgroundImage'),
  cardPerksImage: filePath('cardPerksImage'),
  description: htmlText('description'),
  buttonText: words(),
  cardPerksItems: listOf(PerkItem),
  moreDetails: optionalNested(MoreDetails),
});
export type CardPerksBlock = RecordOf<typeof CardPerksBlock>;

export const RewardsBenefitSection = record('RewardsBenefitSection', {
  section: words(),
  header: words(),
  headerHtml: htmlText('headerhtml'),
  benefitImage: filePath('benefitimage'),
  desc: htmlText('desc'),
  learnmore: words(),
  learnmoreSemantic: words(),
});
export type RewardsBenefitSection = RecordOf<typeof RewardsBenefitSection>;

const RewardsBenefitGroup = record('RewardsBenefitGroup', {
  moreDetail: optionalNested(MoreDetails, 'more_detail'),
  rewards: listOf(RewardsBenefitSection),
});

/** The benefits page of a card: its sections, and groups of further ones. */
export const RewardsCategory = record('RewardsCategory', {
  rewards: listOf(RewardsBenefitSection),
  rewardsBenefits: listOf(RewardsBenefitGroup),
  moreDetail: optionalNested(MoreDetails, 'more_detail'),
});
export type RewardsCategory = RecordOf<typeof RewardsCategory>;
