import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { start, step } from './steps.mjs';

/** Journeys take longest, so they get most of the machine; what runs beside them has the rest. */
export const journeyWorkers = Math.ceil(availableParallelism() * 0.75);
export const workers = Math.max(1, availableParallelism() - journeyWorkers);

/** Exports the app, or another project, to a folder that lasts as long as this command; undefined if it fails. */
export async function exportApp(name, environment, options) {
  const folder = mkdtempSync(join(tmpdir(), 'card-app-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  const output = join(folder, 'build');
  const isFine = await step(name, `expo export --clear --output-dir ${output} ${options}`, {
    CI: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_API_ENVIRONMENT: environment,
    EXPO_PUBLIC_CONTENT_ENVIRONMENT: environment,
    // The address that the page came from: the sandbox is served with the app.
    EXPO_PUBLIC_SANDBOX_URL: '/',
    // Expo keeps its cache here, and exports that run side by side must not share it.
    TMPDIR: folder,
  });
  return isFine ? output : undefined;
}

/** Serves a browser build with a sandbox and gives its address. */
export async function serveBuild(folder) {
  // It tells of every connection that a journey breaks, and would stand still if nobody read that.
  const server = start(`node --import tsx e2e/serve.ts ${folder}`, { PORT: '0' }, ['ignore', 'pipe', 'ignore']);
  const [address] = await once(server.stdout.setEncoding('utf8'), 'data');
  return address.trim();
}
