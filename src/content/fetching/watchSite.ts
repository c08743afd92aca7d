import { CurrentBrand } from '@/core/brand/CurrentBrand';

/**
 * For what is asked of the current brand's site: tells, when the answer comes, whether its words still count. The account
 * may have turned out to belong to another site of that brand.
 */
export function watchSite(): () => boolean {
  const { brandKey, privateSiteName } = CurrentBrand;
  return () => brandKey !== CurrentBrand.brandKey || privateSiteName === CurrentBrand.privateSiteName;
}
