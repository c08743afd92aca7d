// Tells jest which tests a change concerns, where imports alone would run all of them or none.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const sandboxFeatures = join(root, 'sandbox/features');
const textOf = file => readFileSync(file, 'utf8');

/** What `@/later` hands on. */
const laterParts = Array.from(textOf(join(root, 'src/later.ts')).matchAll(/ from '(.+)'/g), ([, source]) => source);

/** "features/sign-in" for all files below that folder. */
const subjectOf = file => file.split('/').slice(0, 2).join('/');

/** The bank's addresses that a feature's sandbox file answers; none if it also plays what any test may need. */
const sandboxFiles = readdirSync(sandboxFeatures).map(name => {
  const source = join(sandboxFeatures, name);
  const code = textOf(source);
  const constants = Object.fromEntries(Array.from(code.matchAll(/const (\w+) = '(\/.+)'/g), ([, ...entry]) => entry));
  const paths = Array.from(code.matchAll(/\.(api|http)\.\w+\(\s*['`]?([^'`:,]+)/g), ([, kind, written]) => {
    // Some are a constant, or begin with one: `${path}/enroll`.
    const address = written.replace(/^(?:\$\{)?(\w+)\}?/, (_beginning, name) => constants[name]);
    return kind === 'api' ? address : address.split('/api/ac/v1')[1];
  });
  return { source, paths: paths.every(Boolean) ? paths : [] };
});

export const getCacheKey = () =>
  createHash('sha1')
    .update(textOf(import.meta.filename) + JSON.stringify([laterParts, sandboxFiles]))
    .digest('hex');

/** Gives what a file depends on; `findImports` is jest's own way to tell. */
export function extract(code, file, findImports) {
  const found = findImports(code);
  const addSandboxFiles = isNeeded =>
    sandboxFiles.filter(({ paths }) => isNeeded(paths)).forEach(({ source }) => found.add(source));

  // Or whoever loads one thing later would depend on every page. What is of another subject has tests of its own.
  if (found.delete('@/later')) {
    const subject = subjectOf(relative(join(root, 'src'), file));
    for (const part of laterParts) if (subjectOf(part.replace('@/', '')) === subject) found.add(part);
  }
  // A comment sends nothing: the example above `api` would concern every test.
  const sending = code.replaceAll(/\/\*\*.*?\*\//gs, '');
  if (/\bapi\.\w+\(/.test(sending)) addSandboxFiles(paths => paths.some(path => sending.includes(path)));
  if (file === join(sandboxFeatures, 'index.ts')) addSandboxFiles(paths => paths.length === 0);
  return found;
}
