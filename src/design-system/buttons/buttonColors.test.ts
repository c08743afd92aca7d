import { designThemeOf } from '../theme/DesignTheme';
import { buttonColors } from './buttonColors';

const ourOwn = designThemeOf({ isMakerOwnBrand: true, isBrandUnificationEnabled: false, primary: '#C8102E' });
const redStore = designThemeOf({ isMakerOwnBrand: false, isBrandUnificationEnabled: false, primary: '#C8102E' });
const unifiedStore = designThemeOf({ isMakerOwnBrand: false, isBrandUnificationEnabled: true, primary: '#C8102E' });

it.each([
  { theme: redStore, type: 'primary', onDark: false, ground: '#C8102E', label: '#FFFFFF' },
  { theme: redStore, type: 'primary', onDark: true, ground: '#C8102E', label: '#FFFFFF' },
  { theme: redStore, type: 'secondary', onDark: false, ground: '#FFFFFF', label: '#C8102E' },
  { theme: unifiedStore, type: 'primary', onDark: false, ground: '#1C8195', label: '#FFFFFF' },
  { theme: ourOwn, type: 'primary', onDark: true, ground: '#FFFFFF', label: '#1C8195' },
  { theme: ourOwn, type: 'secondary', onDark: true, ground: 'transparent', label: '#FFFFFF' },
] as const)('colours a $type button, on dark: $onDark, as $ground', ({ theme, type, onDark, ground, label }) => {
  expect(buttonColors(type, onDark, theme)).toMatchObject({ ground, label });
});
