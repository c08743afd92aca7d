import { iconIdOf, wordsOfIconKey } from './iconIds';
import { RemoteIcon } from './RemoteIcon';
import { type TesselIconKey, tesselIconKeys } from './TesselIconKey';

const folder = '/content/dam/tesselmobile/language-masters/en/global_bank_copy/assets/images/app-icons/';

/** What counts for every icon until the server's list has come. */
export const builtInRemoteIcons = (): ReadonlyMap<TesselIconKey, RemoteIcon> =>
  new Map(tesselIconKeys.map(key => [key, builtInIcon(key)]));

function builtInIcon(key: TesselIconKey): RemoteIcon {
  const words = wordsOfIconKey(key);
  const label = words.map(word => word[0].toUpperCase() + word.slice(1)).join(' ');
  return {
    ...RemoteIcon.empty,
    iconId: iconIdOf(key),
    path: `${folder}${words.join('_')}.png`,
    accessibilityText: label,
    screenHintText: label,
  };
}
