import { CrashLog } from '../crash/CrashLog';
import { Box } from '../storage/Box';

/** Holds the current brand and the brands that the cardholder has added. */
export const brandBox = Box.open('brand');

/** Earlier releases kept the choice of brands in another box, and the current brand under another key. */
export function adoptOlderBrandChoice() {
  if (brandBox.keys().length === 0 && Box.exists('brandNamesBox')) {
    const older = Box.open('brandNamesBox');
    for (const key of older.keys()) brandBox.set(key, older.get(key));
    if (brandBox.keys().length === older.keys().length) {
      older.clear();
    } else {
      brandBox.clear();
      void CrashLog.recordError('Migration failed: counts differ.');
    }
  }
  const olderKey = brandBox.get('cardID');
  if (olderKey && !brandBox.get('brand')) {
    brandBox.set('brand', olderKey);
    brandBox.delete('cardID');
  }
}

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
