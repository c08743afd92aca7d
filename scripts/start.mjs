// Runs the app in the browser, with the sandbox in the place of the bank.
import { setTimeout as wait } from 'node:timers/promises';
import { freePort, installPackages } from './machine.mjs';
import { start } from './steps.mjs';

installPackages();

const sandboxPort = await freePort(4010);
const appPort = await freePort(8081);
start('tsx watch --clear-screen=false sandbox/serve.ts', { PORT: sandboxPort }, ['ignore', 'ignore', 'inherit']);

const settings = {
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_PUBLIC_API_ENVIRONMENT: 'sandbox',
  EXPO_PUBLIC_CONTENT_ENVIRONMENT: 'sandbox',
  EXPO_PUBLIC_SANDBOX_URL: `http://localhost:${sandboxPort}`,
};
const expo = start(`expo start --port ${appPort}`, settings);
// Through a pipe Expo leaves out its menu of keys, which are for phones.
expo.stdout.pipe(process.stdout);
expo.stderr.pipe(process.stderr);
expo.once('exit', code => process.exit(code ?? 1));

const address = `http://localhost:${appPort}`;
await bundleOnce();

const { tsImport } = await import('tsx/esm/api');
const { createCardholders, sandboxPassword } = await tsImport('../sandbox/cardholders.ts', import.meta.url);
const names = createCardholders().flatMap(({ userName }) => userName || []);
console.log(`
  The app:  ${address}
  Sign in:  ${names.join(', ')}; password ${sandboxPassword}
  The bank: http://localhost:${sandboxPort} (sandbox)
`);

/** The first look at the page takes the bundler a while; this way nobody waits in front of a white page. */
async function bundleOnce() {
  let script;
  while (!script) {
    await wait(500);
    const page = await fetch(address).then(
      response => response.text(),
      () => '',
    );
    script = /<script src="([^"]+)"/.exec(page)?.[1];
  }
  await fetch(new URL(script, address)).then(response => response.arrayBuffer());
}
