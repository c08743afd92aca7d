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
  /** What it lies on is one of the pages that are dark in the bank's own palette. */
  isOnDark: boolean;
  colors: {
    /** The brand's colour, for texts on white and for whatever carries white texts. */
    primary: string;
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
export function themeOnPage(
  ground: 'white' | 'dark',
  {
    usesUnifiedBranding,
    colors: { primary },
  }: Pick<DesignTheme, 'usesUnifiedBranding'> & { colors: { primary: string } },
): DesignTheme {
  const isOnDark = ground === 'dark';
  if (isOnDark && usesUnifiedBranding) {
    const { white, errorTextOnDark } = colors;
    return { usesUnifiedBranding, isOnDark, colors: { primary, text: white, accent: white, error: errorTextOnDark } };
  }
  const text = usesUnifiedBranding ? colors.textNavy : colors.textCharcoal;
  return { usesUnifiedBranding, isOnDark, colors: { primary, text, accent: primary, error: colors.errorTextRed } };
}
