import { wordsOfIconKey } from '../../src/content/icons/iconIds';
import { tesselIconKeys } from '../../src/content/icons/TesselIconKey';
import { iconDrawings } from '../../src/design-system/icons/iconDrawings';
import { type Drawing, type ShapeName, shapes } from '../../src/design-system/icons/shapes';

const keysByFile = new Map(tesselIconKeys.map(key => [`${wordsOfIconKey(key).join('_')}.png`, key]));

/** The app's own drawing of an icon as a picture file; undefined for a file that no icon has. */
export function drawIcon(file: string): string | undefined {
  const key = keysByFile.get(file);
  if (!key) return undefined;
  const { lines, solid = '' }: Drawing = shapes[iconDrawings[key].replace(/[()]/g, '') as ShapeName];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48" viewBox="0 0 24 24">
  <path d="${lines}" fill="none" stroke="#000" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="${solid}" fill-rule="evenodd"/>
</svg>`;
}
