import hosts from '../environment/hosts.json';
import { flag, listOf, nested, type RecordOf, record, text } from '../records/record';
import { defaultBrandKey } from './CurrentBrand';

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

/** Where the picture of what it is called by lies on the content server. */
export const picturePathOf = ({ supportedCards: [card, ...others], brandImage }: BrandModel): string =>
  (card && others.length === 0 ? card.cardArt : brandImage).path;

/** The list of all brands to choose from. */
export const BrandDataModel = record('BrandDataModel', { brands: listOf(BrandModel) });
export type BrandDataModel = RecordOf<typeof BrandDataModel>;

// Every card's web pages lie at the bank that issues it, each under its brand's site name.
const cardSites = hosts.cardSites.join('|').replaceAll('.', '\\.');
const accountUrl = new RegExp(`https://(?:${cardSites})(?:/ac)?/(?!(?:ac|login)\\b)([a-z\\d]+)`, 'i');

/** "harborhome" for "https://c.dravocapital.example/ac/harborhome/login"; undefined for other addresses. */
export const brandSiteFromAccountUrl = (url: string): string | undefined => accountUrl.exec(url)?.[1];

/** The public site name of a brand that the cardholder has added: its chosen card leads there. */
export function publicSiteOf({ supportedCards }: BrandModel): string {
  const card = supportedCards.find(({ isSelected }) => isSelected) ?? supportedCards[0];
  return brandSiteFromAccountUrl(card?.signInUrl ?? '') ?? defaultBrandKey;
}

/** A brand that this app may offer. */
export const BrandConfig = record('BrandConfig', { id: text() });
export type BrandConfig = RecordOf<typeof BrandConfig>;

/** What counts until the bank's own list has arrived. */
export const defaultBrandConfigs: readonly BrandConfig[] = [
  { id: 'tesselcashback' },
  { id: 'tesselrewards' },
  { id: 'tesseltravel' },
  { id: 'tesselbusiness' },
  { id: 'tesselstudent' },
];
