// What the commands need on the machine they run on. Uses nothing but Node, because it runs before the install.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync, utimesSync } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, join } from 'node:path';

const run = (command, args) => spawnSync(command, args, { stdio: ['ignore', 'inherit', 'inherit'] }).status === 0;

/** 0 for what is not there. */
export const changedAt = path => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** Installs the packages when there are none yet or when the lock file is newer. */
export function installPackages() {
  const stamp = 'node_modules/.package-lock.json';
  if (changedAt(stamp) >= changedAt('package-lock.json')) return;
  console.log('Installing packages…');
  // In CI a lock file that does not fit is a fault, not something to mend in passing.
  const way = process.env.CI ? 'ci' : 'install';
  if (!run('npm', [way, '--no-audit', '--no-fund'])) giveUp('npm could not install the packages; see above.');
  utimesSync(stamp, new Date(), new Date());
}

/** The Chromium of the setting CHROMIUM_PATH or of the machine; undefined leaves the choice to Playwright. */
export function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  return ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
    .flatMap(name => process.env.PATH.split(delimiter).map(folder => join(folder, name)))
    .find(path => existsSync(path) && canRun(path));
}

/** Gets a Chromium where there is none. */
export function installChromium() {
  if (findChromium() || hasPlaywrightsOwn()) return;
  console.log('Installing Chromium…');
  // By its name alone only npm's own commands find it.
  if (run('npx', ['playwright', 'install', 'chromium']) && hasPlaywrightsOwn()) return;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', ['update', '-qq']);
    // The journeys take the small one, which starts twice as fast; older systems have only the other.
    if (!aptInstall('chromium', 'chromium-headless-shell')) aptInstall('chromium');
  }
  if (!findChromium()) giveUp('The browser journeys need Chromium: install it, or name its program in CHROMIUM_PATH.');
}

const aptInstall = (...names) =>
  run('env', [
    'DEBIAN_FRONTEND=noninteractive',
    'apt-get',
    'install',
    '-qq',
    '-y',
    '--no-install-recommends',
    ...names,
  ]);

function giveUp(reason) {
  console.error(`\n${reason}`);
  process.exit(1);
}

const canRun = path => spawnSync(path, ['--version'], { stdio: 'ignore' }).status === 0;

/** It consists of several programs, of which an install may have brought only some. */
function hasPlaywrightsOwn() {
  const script = "require('@playwright/test').chromium.launch().then(browser => browser.close())";
  return spawnSync(process.execPath, ['-e', script], { stdio: 'ignore' }).status === 0;
}

/** The wanted port, or any free one when that is taken. */
export function freePort(wanted = 0) {
  return new Promise((found, failed) => {
    const server = createServer();
    server.once('error', () => (wanted ? freePort().then(found, failed) : failed(new Error('No port is free.'))));
    server.listen(wanted, () => {
      const { port } = server.address();
      server.close(() => found(port));
    });
  });
}
