import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const forbiddenFiles = /sandbox|\/gallery\/|\/devtools\//i;
const forbiddenTexts = ['__sandbox', 'localhost:4010'];

/** What lies in the exported phone bundles although it belongs to test builds only. */
export function findForbidden(folder) {
  const files = readdirSync(folder, { recursive: true }).map(file => join(folder, file));
  const maps = files.filter(file => file.endsWith('.hbc.map'));
  const bundles = files.filter(file => file.endsWith('.hbc'));
  if (maps.length < 2 || bundles.length < 2) return ['There are no bundles for Android and iOS with source maps.'];

  const modules = maps.flatMap(file => JSON.parse(readFileSync(file, 'utf8')).sources);
  const texts = bundles.map(file => readFileSync(file, 'latin1'));
  return [
    ...new Set(modules.filter(path => !path.includes('/node_modules/') && forbiddenFiles.test(path))),
    ...forbiddenTexts.filter(text => texts.some(bundle => bundle.includes(text))),
  ];
}
