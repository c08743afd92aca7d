import { startSandbox } from '../../../sandbox/startSandbox';
import { checkUserBiometric } from './checkUserBiometric';

const sandbox = startSandbox();
const path = '/__sandbox/native/native.checkUserBiometric';

it('lets the phone check who signs in, and takes every failure for a "no"', async () => {
  expect(await checkUserBiometric({ login: true })).toMatchObject({ isAuthenticated: true });
  expect(await sandbox.received(path)).toMatchObject([{ body: [{ key: 'tesselcashback_refreshToken', login: true }] }]);

  await sandbox.answer({ path, status: 500, body: { code: 'locked-out', message: 'Too many tries' } });
  expect(await checkUserBiometric()).toMatchObject({ isAuthenticated: false, message: 'PlatformException' });
});
