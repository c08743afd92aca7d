import { CrashLog } from '../crash/CrashLog';
import { sameValue } from '../records/json';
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
  return !isMissing(key) && !sameValue(brandBox.get(key), older.get(key));
}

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

  /** The client's name in API paths. */
  get privateSiteName(): string {
    return storedName('privateSiteName');
  },

  /** The client's name in headers and public links. */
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
