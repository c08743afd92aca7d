import { spawnSync } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/machine.mjs';

keepToOneProcessor();

/** Without settings the journeys run against the app and sandbox of `npm start`. */
export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  // Enough for a busy machine; what works never waits that long.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  forbidOnly: Boolean(process.env.CI),
  // One slip of a loaded machine holds nobody's work up; `npm test` shows it all the same, as a fault to mend.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  use: {
    baseURL: process.env.APP_URL ?? 'http://localhost:8081',
    viewport: { width: 375, height: 812 },
    // Whatever moves is simply there, so nobody has to wait for it. Journeys about motion ask for it.
    contextOptions: { reducedMotion: 'reduce' },
    // Pages live for seconds: to optimize their scripts takes longer than it saves.
    launchOptions: { executablePath: findChromium(), args: ['--js-flags=--no-opt,--no-maglev'] },
    screenshot: 'only-on-failure',
  },
});

/**
 * A journey's processes wake each other all the time, which costs a fifth more across processors. Each worker takes
 * its own, browser included, and another run begins at another one. Only Linux has the command.
 */
function keepToOneProcessor() {
  const { TEST_PARALLEL_INDEX } = process.env;
  if (TEST_PARALLEL_INDEX === undefined) return;
  const processor = (process.ppid + Number(TEST_PARALLEL_INDEX)) % availableParallelism();
  spawnSync('taskset', ['--all-tasks', '--cpu-list', '--pid', `${processor}`, `${process.pid}`]);
}
