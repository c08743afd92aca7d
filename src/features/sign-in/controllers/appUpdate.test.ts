import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { dueUpdateUrl } from './appUpdate';

jest.mock('@/platform/appVersion', () => ({ appVersion: '1.9' }));

it.each([
  ['1.9', false],
  ['1.9.0', false],
  ['1.8.12', false],
  ['1.9.1', true],
  ['1.10', true],
  ['2', true],
  ['soon', false],
  [null, false],
])('version 1.9 has to be updated when the bank wants at least %s: %s', (tesselMobileIOSVersion, isDue) => {
  const tesselMobileIOSAppStoreUrl = 'https://apps.apple.com/app';
  LocalStorageService.saveEnvironmentConfig({ tesselMobileIOSVersion, tesselMobileIOSAppStoreUrl });
  expect(dueUpdateUrl()).toBe(isDue ? tesselMobileIOSAppStoreUrl : undefined);
});
