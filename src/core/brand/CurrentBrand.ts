import { CrashLog } from '../crash/CrashLog';
import { jsonAt, sameValue } from '../records/json';
import { Box } from '../storage/Box';

/** Holds the current brand and the brands that the cardholder has added. */
export const brandBox = Box.open('brand');

/**
 * Earlier releases kept the choice of brands in another box, and the current brand under another key. Either goes only
 * when all of it is stored here, so that the next start can go on where a full phone or a killed app has ended this one.
 */
export function adoptOlderBrandChoice() {
  const older = Box.exists('brandNamesBox') ? Box.open('brandNamesBox') : undefined;
  if (older && !isChosenAnew(older)) {
    for (const key of older.keys().filter(isMissing)) brandBox.set(key, older.get(key));
    if (brandBox.isSaved) older.clear();
    else void CrashLog.recordError('Migration failed: counts differ.');
  }
  const olderKey = brandBox.get('cardID');
  if (!olderKey) return;
  if (!brandBox.get('brand')) brandBox.set('brand', olderKey);
  if (brandBox.isSaved) brandBox.delete('cardID');
}

/** The cards tell. Brand and sites alone may come from a start that had room for nothing else. */
function isChosenAnew(older: Box): boolean {
  const key = older.get('clientNames') ? 'clientNames' : 'brand';
  return !isMissing(key) && !sameValue(brandsIn(brandBox.get(key)), brandsIn(older.get(key)));
}

/** What else is stored about them follows the bank's list at each start. */
const brandsIn = (choice: unknown) => (Array.isArray(choice) ? choice.map(brand => jsonAt(brand, 'brandId')) : choice);

// The box holds texts and a list, and an empty list of cards is no choice.
const isMissing = (key: string) => !brandBox.get<string | unknown[]>(key)?.length;

adoptOlderBrandChoice();

export const defaultBrandKey = 'tesselcashback';
const makerOwnBrands = [defaultBrandKey, 'tesselrewards'];

/** The brand whose card the app serves right now. Views that read it follow a switch by themselves. */
export const CurrentBrand = {
  /**
   * Part of the names under which the brand's data is stored. Work with several steps reads it once, at its start:
   * the cardholder may switch brands meanwhile.
   */
  get brandKey(): string {
    return storedName('brand');
  },

  /** The site of the account: the client's name once somebody has signed in. */
  get privateSiteName(): string {
    return storedName('privateSiteName');
  },

  /** The site that the chosen card leads to: the client's name before the sign-in, in user names and in public links. */
  get publicSiteName(): string {
    return storedName('publicSiteName');
  },

  /** One of the bank's own two cards, not a store's. */
  get isMakerOwnBrand(): boolean {
    return makerOwnBrands.includes(CurrentBrand.brandKey);
  },
};

function storedName(key: string): string {
  const name = brandBox.get(key);
  return typeof name === 'string' && name !== '' ? name : defaultBrandKey;
}
