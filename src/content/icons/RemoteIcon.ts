import { decimal, listOf, nested, orElse, type RecordOf, record, text } from '@/core/records/record';
import { filePath } from '../documents/fields';
import { iconIdOf, wordsOfIconKey } from './iconIds';
import { type TesselIconKey, tesselIconKeys } from './TesselIconKey';

const IconMetadata = record('IconMetadata', {
  defaultOpacity: orElse(decimal(), 1),
  defaultHeight: orElse(decimal(), 48),
  defaultWidth: orElse(decimal(), 48),
  paddingTop: decimal(),
  paddingLeft: decimal(),
  paddingRight: decimal(),
  paddingBottom: decimal(),
});

/** The server's picture for an icon. Without a path the picture built into the app is shown. */
const RemoteIcon = record('RemoteIcon', {
  iconId: text(),
  path: filePath('iconUrl'),
  accessibilityText: text(),
  screenHintText: text(),
  metadata: nested(IconMetadata),
});
type RemoteIcon = RecordOf<typeof RemoteIcon>;

const IconShapesMetadata = record('IconShapesMetadata', {
  circleRadius: orElse(decimal(), 40),
  borderRadius: orElse(decimal(), 40),
});

export const RemoteIconList = record('RemoteIconList', {
  icons: listOf(RemoteIcon),
  shapesMetadata: nested(IconShapesMetadata),
});
export type RemoteIconList = RecordOf<typeof RemoteIconList>;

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
