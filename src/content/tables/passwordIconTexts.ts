import { pageTexts, spokenImage } from '../pageTexts';

/** The content names them after the state that they speak in, not after what a tap does. */
export const passwordIconTexts = pageTexts('loginPage', {
  iconShow: spokenImage(
    'icon-show',
    'Hide the characters in your password. This option keeps your password from being visible on the screen. ',
  ),
  iconHide: spokenImage(
    'icon-hide',
    'Show the characters in your password. Use caution as this will make your password visible on the screen.',
  ),
});
