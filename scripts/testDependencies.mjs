// Tells jest which tests a change concerns, where imports alone would run all of them or none.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const sandboxFeatures = join(root, 'sandbox/features');
const textOf = file => readFileSync(file, 'utf8');

/** What `@/later` hands on: who takes one thing of it does not depend on every page. */
const laterParts = Array.from(
  textOf(join(root, 'src/later.ts')).matchAll(/^export \{ (.+) \} from '(.+)'/gm),
  ([, names, source]) => ({ names: names.split(', '), source }),
);

/** The bank's addresses that a feature's sandbox file answers; none if it also plays what any test may need. */
const sandboxFiles = readdirSync(sandboxFeatures).map(name => {
  const source = join(sandboxFeatures, name);
  const answered = Array.from(textOf(source).matchAll(/\.http\.\w+\(\s*['`]([^'`:]+)/g), ([, address]) => address);
  const paths = answered.map(address => address.split('/api/ac/v1')[1]);
  return { source, paths: paths.every(Boolean) ? paths : [] };
});

export const getCacheKey = () =>
  createHash('sha1')
    .update(textOf(import.meta.filename) + JSON.stringify([laterParts, sandboxFiles]))
    .digest('hex');

/** Gives what a file depends on; `findImports` is jest's own way to tell. */
export function extract(code, file, findImports) {
  const found = findImports(code);
  const addWhere = (sources, isNeeded) => sources.filter(isNeeded).forEach(({ source }) => found.add(source));
  const namesOneOf = texts => texts.some(text => code.includes(text));

  if (found.delete('@/later')) addWhere(laterParts, ({ names }) => namesOneOf(names));
  if (/\bapi\.\w+\(/.test(code)) addWhere(sandboxFiles, ({ paths }) => namesOneOf(paths));
  if (file === join(sandboxFeatures, 'index.ts')) addWhere(sandboxFiles, ({ paths }) => paths.length === 0);
  return found;
}
