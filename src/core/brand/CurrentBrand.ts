import { brandBox } from './brandBox';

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
