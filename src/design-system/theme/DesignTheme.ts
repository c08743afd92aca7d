import { colors } from './colors';
import { contrastWithWhite, groundAndText, readableShade } from './contrast';

export interface BrandLook {
  isMakerOwnBrand: boolean;
  isBrandUnificationEnabled: boolean;
  /** The brand's main colour, "#RRGGBB". */
  primary: string;
}

/** The brand's colour, which can be any, as it works for different things. */
interface BrandShades {
  /** For texts, icons and lines on white. */
  primary: string;
  /** For what has to stand out from a white page: buttons, chosen rows, fields in use. */
  fill: string;
  /** For whatever stands on `fill`. */
  onFill: string;
  /** As it is, for the head of a page. */
  header: string;
  onHeader: string;
}

interface BrandColors {
  /** The bank's own palette instead of the store's: its own cards, and brands that gave up a look of their own. */
  usesUnifiedBranding: boolean;
  colors: BrandShades;
}

export interface DesignTheme extends BrandColors {
  /** What it lies on is dark. */
  isDark: boolean;
  colors: BrandShades & {
    text: string;
    /** Links and icons that lie on the page itself. */
    accent: string;
    /** Texts that tell what went wrong. */
    error: string;
    /** Texts of what cannot be used now. */
    disabled: string;
  };
}

export function designThemeOf(brand: BrandLook): DesignTheme {
  const usesUnifiedBranding = brand.isMakerOwnBrand || brand.isBrandUnificationEnabled;
  return themeOnPage('white', {
    usesUnifiedBranding,
    colors: shadesOf(usesUnifiedBranding ? colors.brandTeal : brand.primary),
  });
}

function shadesOf(color: string): BrandShades {
  const primary = readableShade(color);
  const header = groundAndText(color);
  // A button in it would look switched off, and a chosen row like all others.
  const isLostOnWhite = contrastWithWhite(color) < 1.25;
  const fill = isLostOnWhite ? groundAndText(primary) : header;
  return { primary, fill: fill.ground, onFill: fill.text, header: header.ground, onHeader: header.text };
}

/** The bank's own look, for pages that belong to no brand. */
export const bankTheme = designThemeOf({
  isMakerOwnBrand: true,
  isBrandUnificationEnabled: false,
  primary: colors.brandTeal,
});

/**
 * The look of a brand on another ground than white. The "dark" pages are dark in the bank's own palette only, and light in a store's.
 * "tinted" is a notice in a pale colour, "brand" the head of a page in the brand's colour.
 */
export function themeOnPage(ground: 'white' | 'tinted' | 'dark' | 'brand', brand: BrandColors): DesignTheme {
  const { usesUnifiedBranding, colors: shades } = brand;
  const { primary, onHeader } = shades;
  const isDark = ground === 'brand' ? onHeader === colors.white : ground === 'dark' && usesUnifiedBranding;
  if (isDark) {
    const { white, errorTextOnDark } = colors;
    return {
      usesUnifiedBranding,
      isDark,
      colors: { ...shades, text: white, accent: white, error: errorTextOnDark, disabled: 'rgba(255, 255, 255, 0.7)' },
    };
  }
  const onWhite = usesUnifiedBranding ? colors.textNavy : colors.textCharcoal;
  const text = ground === 'brand' ? onHeader : onWhite;
  // The brand's colour reads on white only.
  const accent = ground === 'white' || ground === 'dark' ? primary : text;
  // A button in the colour of its ground could not be seen.
  const isLost = ground === 'brand' && shades.fill === shades.header;
  const button = isLost ? { fill: colors.white, onFill: colors.ink } : undefined;
  return {
    usesUnifiedBranding,
    isDark,
    colors: { ...shades, ...button, text, accent, error: colors.errorTextRed, disabled: colors.textGrey },
  };
}
