import { CurrentBrand } from '../brand/CurrentBrand';
import { BrandSecrets } from './BrandSecrets';

let last: Promise<unknown> = Promise.resolve();

/**
 * Lets a piece of work use a brand's secrets. One piece runs after the other: a token read in the middle of a save
 * would meet a key that does not fit.
 */
export function withSecrets<T>(
  work: (secrets: BrandSecrets) => Promise<T>,
  brandKey = CurrentBrand.brandKey,
): Promise<T> {
  const result = last.then(() => work(new BrandSecrets(brandKey)));
  last = result.catch(() => undefined);
  return result;
}
