// Proves the whole project: types, lint, tests, browser journeys and the bundles for phones.
import { exportApp, journeyWorkers, serveBuild, workers } from './builds.mjs';
import { checkCode } from './checkCode.mjs';
import { installChromium, installPackages } from './machine.mjs';
import { findForbidden } from './phoneBundles.mjs';
import { adviseOnStart } from './startSize.mjs';
import { finish, report, step } from './steps.mjs';

installPackages();
installChromium();

await Promise.all([testInBrowser(), checkCode(`--maxWorkers=${workers}`).then(bundleForPhones)]);
finish();

async function testInBrowser() {
  // Until the journeys start, it has their processors.
  const build = await exportApp('browser build', 'sandbox', `-p web --max-workers ${journeyWorkers}`);
  if (!build) return;
  const advice = adviseOnStart(build);
  report('small start', advice === '', advice);
  const address = await serveBuild(build);
  await step('browser journeys', `playwright test --workers=${journeyWorkers}`, {
    APP_URL: address,
    SANDBOX_URL: address,
  });
}

async function bundleForPhones() {
  const build = await exportApp('phone bundles', 'prod', `-p android -p ios --source-maps --max-workers ${workers}`);
  if (!build) return;
  const forbidden = findForbidden(build);
  report('phone bundles without test parts', forbidden.length === 0, forbidden.join('\n'));
}
