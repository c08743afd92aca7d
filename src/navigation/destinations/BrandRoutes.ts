import { router } from '../Router';

export interface BrandSelectionArgs {
  /** There is no signal, so there are no cards to choose from either. */
  isOffline: boolean;
}

export const BrandRoutes = {
  goIntro: () => router.go('/brand-selector-intro'),
  goBrandSelection: (args?: BrandSelectionArgs) => router.go('/brand-selection', args),
  /** On top of the sign-in page. */
  pushBrandSelection: () => router.push('/brand-selection'),
};
