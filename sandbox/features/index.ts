import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { SandboxCopy } from '../SandboxCopy';

/**
 * What each feature adds to a bank: its addresses, native services and memory. Every file of this folder exports one
 * function that does it. Nobody lists them, so a change in one concerns only the tests of that feature.
 */
export const features: ((bank: SandboxCopy) => void)[] = readdirSync(__dirname)
  .filter(file => file !== 'index.ts')
  .map(file => require(join(__dirname, file)))
  .flatMap(part => Object.entries<(bank: SandboxCopy) => void>(part))
  .filter(([name]) => /^add[A-Z]/.test(name))
  .map(([, addTo]) => addTo);
