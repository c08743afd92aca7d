/*
 * Checks the ground and the label of buttons at rest, for several brands on several pages. Each
 * row puts a brand's theme on a page with `themeOnPage` and hands the result to `buttonColors`,
 * the same two steps that lead to the colours in the app.
 */
import { designThemeOf, themeOnPage } from '../theme/DesignTheme';
import { buttonColors } from './buttonColors';

/**
 * Has the same primary colour as `redStore`, yet its rows expect white and #1C8195: for this brand
 * the given red must not show up.
 */
const ourOwn = designThemeOf({ isMakerOwnBrand: true, isBrandUnificationEnabled: false, primary: '#C8102E' });
const redStore = designThemeOf({ isMakerOwnBrand: false, isBrandUnificationEnabled: false, primary: '#C8102E' });
/**
 * A light primary colour: the label on it has to turn dark, #1A1A1A instead of white.
 */
const yellowStore = designThemeOf({ isMakerOwnBrand: false, isBrandUnificationEnabled: false, primary: '#FFB81C' });
/**
 * White on a white page could not be seen, so the ground is expected to become #333333.
 */
const whiteStore = designThemeOf({ isMakerOwnBrand: false, isBrandUnificationEnabled: false, primary: '#FFFFFF' });
const unifiedStore = designThemeOf({ isMakerOwnBrand: false, isBrandUnificationEnabled: true, primary: '#C8102E' });

it.each([
  { theme: redStore, type: 'primary', page: 'white', ground: '#C8102E', label: '#FFFFFF' },
  { theme: redStore, type: 'primary', page: 'dark', ground: '#C8102E', label: '#FFFFFF' },
  { theme: redStore, type: 'secondary', page: 'white', ground: '#FFFFFF', label: '#C8102E' },
  { theme: yellowStore, type: 'primary', page: 'white', ground: '#FFB81C', label: '#1A1A1A' },
  { theme: yellowStore, type: 'primary', page: 'brand', ground: '#FFFFFF', label: '#1A1A1A' },
  { theme: whiteStore, type: 'primary', page: 'brand', ground: '#333333', label: '#FFFFFF' },
  { theme: whiteStore, type: 'primary', page: 'white', ground: '#333333', label: '#FFFFFF' },
  { theme: unifiedStore, type: 'primary', page: 'white', ground: '#1C8195', label: '#FFFFFF' },
  { theme: ourOwn, type: 'primary', page: 'dark', ground: '#FFFFFF', label: '#1C8195' },
  { theme: ourOwn, type: 'secondary', page: 'dark', ground: 'transparent', label: '#FFFFFF' },
] as const)('colours a $type button on a $page page as $ground', ({ theme, type, page, ground, label }) => {
  // No state is passed, so neither disabled, pressed nor hovered colours are covered here.
  // `toMatchObject` leaves the outline unchecked.
  expect(buttonColors(type, themeOnPage(page, theme))).toMatchObject({ ground, label });
});
