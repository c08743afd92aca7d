import { colors } from './colors';
import { readableShade } from './contrast';

export interface BrandLook {
  isMakerOwnBrand: boolean;
  isBrandUnificationEnabled: boolean;
  /** The brand's main colour, "#RRGGBB". */
  primary: string;
}

export interface DesignTheme {
  /** The bank's own palette instead of the store's: its own cards, and brands that gave up a look of their own. */
  usesUnifiedBranding: boolean;
  colors: {
    /** The brand's colour, for texts on white and for whatever carries white texts. */
    primary: string;
    text: string;
  };
}

export function designThemeOf(brand: BrandLook): DesignTheme {
  const usesUnifiedBranding = brand.isMakerOwnBrand || brand.isBrandUnificationEnabled;
  return {
    usesUnifiedBranding,
    colors: {
      primary: usesUnifiedBranding ? colors.brandTeal : readableShade(brand.primary),
      text: usesUnifiedBranding ? colors.textNavy : colors.textCharcoal,
    },
  };
}
