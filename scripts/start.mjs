// Runs the app in the browser, or in the simulator of "android" or "ios", with the sandbox in the place of the bank.
import { readdirSync, rmSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { changedAt, freePort, installPackages } from './machine.mjs';
import { start } from './steps.mjs';

const [, , phone] = process.argv;
installPackages();
if (phone) removeOldProject(phone);

const sandboxPort = await freePort(4010);
const appPort = await freePort(8081);
// Nobody imports the files of its features by name, so it would miss new ones.
const sandbox = 'tsx watch --clear-screen=false "--include=sandbox/features/*.ts" sandbox/serve.ts';
start(sandbox, { PORT: sandboxPort }, ['ignore', 'ignore', 'inherit']);

// Android's emulator is a machine of its own, to which this one has another name.
const host = phone === 'android' ? '10.0.2.2' : 'localhost';
const settings = {
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_PUBLIC_API_ENVIRONMENT: 'sandbox',
  EXPO_PUBLIC_CONTENT_ENVIRONMENT: 'sandbox',
  EXPO_PUBLIC_SANDBOX_URL: `http://${host}:${sandboxPort}`,
};
const expo = start(`expo ${phone ? `run:${phone}` : 'start'} --port ${appPort}`, settings);
// Through a pipe Expo asks nothing and leaves out its menu of keys.
expo.stdout.pipe(process.stdout);
expo.stderr.pipe(process.stderr);
expo.once('exit', code => process.exit(code ?? 1));

const address = `http://localhost:${appPort}`;
await (phone ? answerOf('/status') : bundleOnce());

const { tsImport } = await import('tsx/esm/api');
const { createCardholders, sandboxPassword } = await tsImport('../sandbox/cardholders.ts', import.meta.url);
const names = createCardholders().flatMap(({ userName }) => userName || []);
const places = phone
  ? '  The app:  in the simulator'
  : `  The app:  ${address}
  Its home: ${address}/home?as=jane_roe (past the first steps and the sign-in)`;
console.log(`
${places}
  Sign in:  ${names.join(', ')}; password ${sandboxPassword}
  The bank: http://localhost:${sandboxPort} (sandbox)
`);

/** The first look at the page takes the bundler a while; this way nobody waits in front of a white page. */
async function bundleOnce() {
  let script;
  while (!script) script = /<script src="([^"]+)"/.exec(await answerOf('/'))?.[1];
  // What comes behind the first page is a piece of its own, for which the browser asks at once.
  const later = /"(\/src\/later\.bundle[^"]+)"/.exec(await answerOf(script))?.[1];
  if (later) await answerOf(later);
}

/** Waits until the bundler is there; for phones it comes after the build. */
async function answerOf(path) {
  let answer = '';
  while (!answer) {
    await wait(500);
    answer = await fetch(address + path).then(
      response => response.text(),
      () => '',
    );
  }
  return answer;
}

/** Expo writes a phone's native project only where there is none. */
function removeOldProject(folder) {
  // Written with the project, and by nobody else.
  const writtenAt = changedAt(`${folder}/.gitignore`);
  const plugins = readdirSync('plugins').map(name => `plugins/${name}`);
  const isOld = ['app.json', 'package-lock.json', ...plugins].some(path => changedAt(path) > writtenAt);
  if (isOld) rmSync(folder, { recursive: true, force: true });
}
