import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/machine.mjs';

/** Without settings the journeys run against the app and sandbox of `npm start`. */
export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  // Enough for a busy machine; what works never waits that long.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  forbidOnly: Boolean(process.env.CI),
  // One slip of a loaded machine holds nobody's work up; the step's line counts it as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  use: {
    baseURL: process.env.APP_URL ?? 'http://localhost:8081',
    viewport: { width: 375, height: 812 },
    // Whatever moves is simply there, so nobody has to wait for it. Journeys about motion ask for it.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: findChromium() },
    screenshot: 'only-on-failure',
  },
});
