import { secureStore } from '@/platform/secureStore';
import { startSandbox } from '../../../sandbox/startSandbox';
import { BrandRepository } from '../brand/BrandRepository';
import { AccessTokenReader } from './AccessTokenReader';
import { SecureStorageService } from './SecureStorageService';

startSandbox();
const written = jest.spyOn(secureStore, 'set');

beforeEach(async () => {
  BrandRepository.setBrandKey('harborhome');
  await SecureStorageService.wipeSecureStorage();
  written.mockClear();
});

const reply = (tokens: Record<string, unknown> = {}) => ({
  resultType: 'SUCCESS',
  tokens: { accessToken: 'access-1', refreshToken: 'refresh-1', expiresIn: 3600, ...tokens },
});

const storedTokens = async () => [await AccessTokenReader.accessToken(), await SecureStorageService.getRefreshToken()];

it('reads back what a sign-in has stored, encrypted and apart from other brands', async () => {
  expect(await SecureStorageService.saveTokens(reply())).toBe(true);

  expect(await storedTokens()).toEqual(['access-1', 'refresh-1']);
  expect(JSON.stringify(written.mock.calls)).not.toMatch(/access-1|refresh-1/);
  BrandRepository.setBrandKey('summit');
  expect(await storedTokens()).toEqual([null, null]);
});
