import { secureStore } from '@/platform/secureStore';
import { startSandbox } from '../../../sandbox/startSandbox';
import { BrandModel } from '../brand/BrandModel';
import { BrandRepository } from '../brand/BrandRepository';
import { Box } from './Box';
import { migrateStorage } from './migrateStorage';
import { SecureStorageService } from './SecureStorageService';

startSandbox();

beforeEach(async () => {
  Box.open('migrationBox').clear();
  BrandRepository.setBrandKey('tesselcashback');
  BrandRepository.saveBrands([BrandModel.decode({ brandId: 'harborhome', isSelected: true })]);
  await SecureStorageService.wipeSecureStorage();
});

it.each([
  ['without a brand', { userId: 'jane' }, { userId_tesselcashback: 'jane', userId: null }],
  [
    'with the brand right behind the name',
    { userIdharborhome: 'jane' },
    { userId_harborhome: 'jane', userIdharborhome: null },
  ],
  ['beside a newer one', { userId: 'jane', userId_tesselcashback: 'omar' }, { userId_tesselcashback: 'omar' }],
  [
    'as a spare access token',
    { token: 'a', token_harborhome: 'b' },
    { token: null, token_tesselcashback: null, token_harborhome: null },
  ],
])('takes over an entry that an earlier release stored %s', async (_case, before, after) => {
  for (const [key, value] of Object.entries(before)) await secureStore.set(key, value);

  await migrateStorage();

  for (const [key, value] of Object.entries(after)) expect(await secureStore.get(key)).toBe(value);
});

it('deletes the address that earlier releases kept in the clear', async () => {
  Box.open('accountSharedBox').set('accountSharedModel', '{"firstName":"Jane"}');

  await migrateStorage();

  expect(Box.exists('accountSharedBox')).toBe(false);
});

it('runs to its end once, and again after a failure', async () => {
  const failing = jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('The phone is locked'));
  await migrateStorage();
  failing.mockRestore();
  await secureStore.set('userId', 'jane');

  await migrateStorage();
  expect(await SecureStorageService.readUserId()).toBe('jane');

  const reading = jest.spyOn(secureStore, 'get');
  await migrateStorage();
  expect(reading).not.toHaveBeenCalled();
});
