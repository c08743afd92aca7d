/**
 * The pictures that are built into the app, by the path under which the page texts name them. Several names can share
 * a file.
 */
export const builtInPictures: Readonly<Record<string, number>> = {
  'assets/images/icons/icon_coin.png': require('./artwork/coin.svg'),
  'assets/images/icons/icon_coin_login.png': require('./artwork/coin.svg'),
};
