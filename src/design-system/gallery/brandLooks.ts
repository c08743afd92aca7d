import { bankTheme, designThemeOf } from '../theme/DesignTheme';

const store = (primary: string) => designThemeOf({ isMakerOwnBrand: false, isBrandUnificationEnabled: false, primary });

/** Our own look, and stores in the colours that are hardest to get right. */
export const brandLooks = {
  own: bankTheme,
  white: store('#FFFFFF'),
  yellow: store('#FFB81C'),
  red: store('#C8102E'),
  black: store('#000000'),
};
