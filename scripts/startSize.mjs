import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

/** What `npm run bench:start` finds for its floor page. Measure it again when the packages change. */
const floorKb = 906;
const limitKb = Math.floor(1.25 * floorKb);

/** Says what to do when a browser build loads too much JavaScript before its first page; else an empty text. */
export function adviseOnStart(build) {
  const page = readFileSync(join(build, 'index.html'), 'utf8');
  const scripts = Array.from(page.matchAll(/<script src="([^"]+)"/g), ([, path]) => path);
  const kb = Math.round(scripts.reduce((sum, path) => sum + statSync(join(build, path)).size, 0) / 1000);
  if (kb <= limitKb) return '';
  const advice = scripts.some(path => path.includes('__common'))
    ? 'Files that two import() share are loaded at every start: let all but one of them import "@/later" instead.'
    : 'Load what the first page can do without when it is needed, with import("@/later"): src/later.ts tells how.';
  return `The app loads ${kb} kB of JavaScript before its first page, and ${limitKb} kB are the limit.\n${advice}`;
}
