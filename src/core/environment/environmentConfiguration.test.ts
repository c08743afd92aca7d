import { expo } from '../../../app.json';
import { startSandbox } from '../../../sandbox/startSandbox';
import { Box } from '../storage/Box';
import { environmentConfiguration, loadEnvironmentConfig } from './environmentConfiguration';

const sandbox = startSandbox();
const path = '/api/ngac/cm/v1/clients/generic/properties';

beforeEach(() => Box.open('environmentConfigBox').clear());

it('knows the minimum versions from the last answer, and before any answer from the app itself', async () => {
  await sandbox.answer({ path, status: 503, times: 1 });
  await loadEnvironmentConfig();
  expect(environmentConfiguration()).toMatchObject({ androidMinimumVersion: '1.1.1', iosMinimumVersion: '1.0.0' });

  await sandbox.answer({ path, body: { tesselMobileAndroidVersion: '2.3.0' }, times: 1 });
  await loadEnvironmentConfig();
  for (const failure of [{ status: 0 }, { body: {} }]) {
    await sandbox.answer({ path, ...failure });
    await loadEnvironmentConfig();
  }

  expect(environmentConfiguration()).toMatchObject({ androidMinimumVersion: '2.3.0', iosMinimumVersion: null });
  expect((await sandbox.received(path))[0].query.filter).toMatch(/^enableRewardsBoostBonus,tesselMobileIOSVersion,/);
});

it('asks nobody to update the app before the bank does', () => {
  const { androidMinimumVersion, iosMinimumVersion } = environmentConfiguration();
  for (const minimum of [androidMinimumVersion, iosMinimumVersion]) {
    expect(expo.version.localeCompare(minimum!, undefined, { numeric: true })).toBeGreaterThanOrEqual(0);
  }
});
