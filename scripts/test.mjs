// Proves the whole project: types, lint, tests, browser journeys and the bundles for phones.
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { checkCode } from './checkCode.mjs';
import { installChromium, installPackages } from './machine.mjs';
import { findForbidden } from './phoneBundles.mjs';
import { finish, report, start, step } from './steps.mjs';

installPackages();
installChromium();

const folder = mkdtempSync(join(tmpdir(), 'card-app-test-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

// Two queues side by side, each with half of the machine: journeys that wait for a processor would time out.
const workers = Math.ceil(availableParallelism() / 2);
await Promise.all([testInBrowser(), checkCode(`--maxWorkers=${workers}`).then(bundleForPhones)]);
finish();

async function testInBrowser() {
  // "/" is the address that the page came from: the sandbox is served with the app.
  if (!(await exportApp('browser build', 'sandbox', '-p web', { EXPO_PUBLIC_SANDBOX_URL: '/' }))) return;
  const server = start(`node --import tsx e2e/serve.ts ${join(folder, 'sandbox')}`, { PORT: '0' });
  const [address] = await once(server.stdout.setEncoding('utf8'), 'data');
  const urls = { APP_URL: address.trim(), SANDBOX_URL: address.trim() };
  await step('browser journeys', `playwright test --workers=${workers}`, urls);
}

async function bundleForPhones() {
  if (!(await exportApp('phone bundles', 'prod', '-p android -p ios --source-maps'))) return;
  const forbidden = findForbidden(join(folder, 'prod'));
  report('phone bundles without test parts', forbidden.length === 0, forbidden.join('\n'));
}

/** Expo's cache lies in the temporary folder; one for each export lets them run side by side. */
function exportApp(name, environment, options, settings) {
  const temporary = join(folder, `${environment}-cache`);
  mkdirSync(temporary);
  const output = join(folder, environment);
  return step(name, `expo export ${options} --clear --max-workers ${workers} --output-dir ${output}`, {
    CI: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_API_ENVIRONMENT: environment,
    EXPO_PUBLIC_CONTENT_ENVIRONMENT: environment,
    TMPDIR: temporary,
    ...settings,
  });
}
