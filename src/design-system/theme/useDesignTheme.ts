import { createContext, useContext } from 'react';
import { colors } from './colors';
import { type DesignTheme, designThemeOf } from './DesignTheme';

/** Shows a part of a page in the look of another brand than the current one. */
export const DesignThemeContext = createContext<DesignTheme | undefined>(undefined);

const currentTheme = designThemeOf({
  isMakerOwnBrand: true,
  isBrandUnificationEnabled: false,
  primary: colors.brandTeal,
});

/** The look of the current brand. Observers follow a switch of brands by themselves. */
export function useDesignTheme(): DesignTheme {
  return useContext(DesignThemeContext) ?? currentTheme;
}
