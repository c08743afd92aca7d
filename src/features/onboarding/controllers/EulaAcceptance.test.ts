import { Box } from '@/core/storage/Box';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { EulaAcceptance } from './EulaAcceptance';

startSandbox();

it('remembers the version that was agreed to, and nobody’s sign-in', async () => {
  await SecureStorageService.saveTokens({ tokens: { accessToken: 'access', refreshToken: 'refresh' } });
  await SecureStorageService.saveUserId('jane_roe');
  expect(await SecureStorageService.getRefreshToken()).toBe('refresh');

  EulaAcceptance.accept();

  expect(await SecureStorageService.getRefreshToken()).toBeNull();
  expect(await SecureStorageService.hasUserId()).toBe(false);
  const infoBox = Box.open('infoBox');
  expect(infoBox.get('eulaVersion')).toBe('1.0.3');
  expect(infoBox.get('eulaAcceptedData')).toEqual({
    timeStamp: expect.any(Number),
    eulaContentId: 'content id from CMS',
  });
});
