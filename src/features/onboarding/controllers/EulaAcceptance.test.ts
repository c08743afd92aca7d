/*
 * Signs somebody in through the storage services, accepts the agreement, and checks that the
 * sign-in is gone while the version and the time of acceptance are kept.
 */
import { Box } from '@/core/storage/Box';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { EulaAcceptance } from './EulaAcceptance';

startSandbox();

it('remembers the version that was agreed to, and nobody’s sign-in', async () => {
  await SecureStorageService.saveTokens({ tokens: { accessToken: 'access', refreshToken: 'refresh' } });
  await SecureStorageService.saveUserId('jane_roe');
  LocalStorageService.setBiometricEnabled(true);
  // Shows that the token was really stored, so that its absence below means something.
  expect(await SecureStorageService.getRefreshToken()).toBe('refresh');

  EulaAcceptance.accept();

  // accept returns before the clearing is done; this read must still come after it.
  expect(await SecureStorageService.getRefreshToken()).toBeNull();
  expect(await SecureStorageService.hasUserId()).toBe(false);
  expect(LocalStorageService.isBiometricEnabled).toBe(false);
  // It is offered again at the next sign-in.
  expect(LocalStorageService.shouldShowBiometricPrompt).toBe(true);
  const infoBox = Box.open('infoBox');
  expect(infoBox.get('eulaVersion')).toBe('1.0.3');
  expect(infoBox.get('eulaAcceptedData')).toEqual({
    timeStamp: expect.any(Number),
    eulaContentId: 'content id from CMS',
  });
});
