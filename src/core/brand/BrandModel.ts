import { flag, listOf, nested, type RecordOf, record, text } from '../records/record';

const CardArtModel = record('CardArtModel', { path: text('_path') });
const BrandImageModel = record('BrandImageModel', { path: text('_path') });

/** One card of a brand. The bank tells cards apart by their names. */
export const SupportedCardModel = record('SupportedCardModel', {
  cardId: text(),
  cardName: text(),
  cardArt: nested(CardArtModel),
  signInUrl: text(),
  accessibilityText: text(),
  isSelected: flag(),
});
export type SupportedCardModel = RecordOf<typeof SupportedCardModel>;

/** A store brand with its cards, as the card selector lists it and as the cardholder's choice is saved. */
export const BrandModel = record('BrandModel', {
  brandId: text(),
  brandImage: nested(BrandImageModel),
  accessibilityText: text(),
  supportedCards: listOf(SupportedCardModel),
  isSelected: flag(),
});
export type BrandModel = RecordOf<typeof BrandModel>;

/** What people call it: the brand itself only where it has several cards. */
export const nameOfBrand = ({ accessibilityText, supportedCards: [card, ...others] }: BrandModel): string =>
  card && others.length === 0 ? card.accessibilityText : accessibilityText;

/** The list of all brands to choose from. */
export const BrandDataModel = record('BrandDataModel', { brands: listOf(BrandModel) });
export type BrandDataModel = RecordOf<typeof BrandDataModel>;
