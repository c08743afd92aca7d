import { colors } from './colors';
import { readableShade } from './contrast';

export interface BrandLook {
  isMakerOwnBrand: boolean;
  isBrandUnificationEnabled: boolean;
  /** The brand's main colour, "#RRGGBB". */
  primary: string;
}

interface BrandColors {
  /** The bank's own palette instead of the store's: its own cards, and brands that gave up a look of their own. */
  usesUnifiedBranding: boolean;
  colors: {
    /** The brand's colour, for texts on white and for whatever carries white texts. */
    primary: string;
  };
}

export interface DesignTheme extends BrandColors {
  /** What it lies on is dark. */
  isDark: boolean;
  colors: BrandColors['colors'] & {
    text: string;
    /** Links and icons that lie on the page itself. */
    accent: string;
    /** Texts that tell what went wrong. */
    error: string;
  };
}

export function designThemeOf(brand: BrandLook): DesignTheme {
  const usesUnifiedBranding = brand.isMakerOwnBrand || brand.isBrandUnificationEnabled;
  const primary = usesUnifiedBranding ? colors.brandTeal : readableShade(brand.primary);
  return themeOnPage('white', { usesUnifiedBranding, colors: { primary } });
}

/** The bank's own look, for pages that belong to no brand. */
export const bankTheme = designThemeOf({
  isMakerOwnBrand: true,
  isBrandUnificationEnabled: false,
  primary: colors.brandTeal,
});

/** The same look on another ground. The "dark" pages are dark in the bank's own palette only, and light in a store's. */
export function themeOnPage(ground: 'white' | 'dark', brand: BrandColors): DesignTheme {
  const { usesUnifiedBranding } = brand;
  const { primary } = brand.colors;
  if (ground === 'dark' && usesUnifiedBranding) {
    const { white, errorTextOnDark } = colors;
    return {
      usesUnifiedBranding,
      isDark: true,
      colors: { primary, text: white, accent: white, error: errorTextOnDark },
    };
  }
  const text = usesUnifiedBranding ? colors.textNavy : colors.textCharcoal;
  return { usesUnifiedBranding, isDark: false, colors: { primary, text, accent: primary, error: colors.errorTextRed } };
}
