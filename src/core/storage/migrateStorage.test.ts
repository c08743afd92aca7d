/*
 * Puts entries of earlier releases into the secure store, runs `migrateStorage`, and looks at
 * which keys are there afterwards. `migrationBox` holds the marks of progress that decide what a
 * run still has to do, so the tests set, clear and read the same box as the code. The first tests
 * cover keys that `migrateSecrets` renames. The later group lets a sandbox play the native side,
 * and also counts the calls, because the older copies may be deleted only after they have been
 * stored.
 */
import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { secureStore } from '@/platform/secureStore';
import { startSandbox } from '../../../sandbox/startSandbox';
import { BrandModel } from '../brand/BrandModel';
import { BrandRepository } from '../brand/BrandRepository';
import { Box } from './Box';
import { BrandSecrets } from './BrandSecrets';
import { migrateStorage } from './migrateStorage';
import { SecureStorageService } from './SecureStorageService';

const sandbox = startSandbox();

beforeEach(async () => {
  // A mark left by an earlier test would make `migrateStorage` return at once.
  Box.open('migrationBox').clear();
  BrandRepository.setBrandKey('tesselcashback');
  // The saved brand brings harborhome into the migration; `migrateStorage` goes only through the
  // default, the current and the saved brands.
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
  // Written to the store directly, as these older keys lack the "_" between name and brand.
  for (const [key, value] of Object.entries(before)) await secureStore.set(key, value);

  await migrateStorage();

  for (const [key, value] of Object.entries(after)) expect(await secureStore.get(key)).toBe(value);
});

it('deletes the address that earlier releases kept in the clear', async () => {
  Box.open('accountSharedBox').set('accountSharedModel', '{"firstName":"Jane"}');

  await migrateStorage();

  expect(Box.exists('accountSharedBox')).toBe(false);
});

// A failure is caught and logged, so the first call resolves but leaves `isStorageMigrated` unset.
// The entry is written only after that, so finding it under the new name shows that the second run
// did the work.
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

describe('what the app before this one has kept in a secure store of its own', () => {
  const progress = Box.open('migrationBox');
  const calls = ['olderSecrets', 'deleteOlderSecrets'].map(name => `/__sandbox/native/native.${name}`);
  const [asking, deleting] = calls;
  // Covers the three ways to write a key: the name alone, the brand right behind it, and "_"
  // between. The last two entries must be dropped: an access token does not outlast a session, and
  // summit has no `userId`.
  const older = {
    userId: 'jane',
    userIdHash_tesselcashback: 'hash',
    oktaRefreshTokenharborhome: 'sealed',
    encryptionKey_harborhome: 'key',
    userId_harborhome: 'omar',
    oktaAccessToken_harborhome: 'of a session long ago',
    oktaRefreshToken_summit: 'of a card that was removed',
  };
  const taken = {
    userId_tesselcashback: 'jane',
    userIdHash_tesselcashback: 'hash',
    userId_harborhome: 'omar',
    encryptionKey_harborhome: 'key',
    oktaRefreshToken_harborhome: 'sealed',
    oktaAccessToken_harborhome: null,
    oktaRefreshToken_summit: null,
  };
  // Asks for just the keys of `taken`; one that is not stored comes back as null.
  const stored = async () => {
    const entries = Object.keys(taken).map(async key => [key, await secureStore.get(key)] as const);
    return Object.fromEntries(await Promise.all(entries));
  };
  // Counts in the order of `calls`: [1, 0] means asked once and never told to delete.
  const received = () => Promise.all(calls.map(async path => (await sandbox.received(path)).length));

  beforeEach(async () => {
    // Also when the app has run before its native side could tell.
    progress.set('isStorageMigrated', true);
    // This mark alone makes `isStorageMigrated` false, even with the other one set.
    progress.set('olderSecrets', 'waiting');
    await sandbox.answer({ path: asking, body: { result: older } });
  });

  it('is stored once, and only then deleted', async () => {
    await migrateStorage();
    expect(await stored()).toEqual(taken);
    // `olderSecrets` goes last, once the deletion has succeeded; without it the next run returns
    // before any call.
    expect(progress.keys()).toEqual(['isStorageMigrated']);

    await migrateStorage();
    expect(await received()).toEqual([1, 1]);
  });

  it.each([
    ['the native side does not know the call', () => sandbox.answer({ path: asking, status: 500, body: {}, times: 1 })],
    ['it gives nonsense', () => sandbox.answer({ path: asking, body: { result: { userId: 5 } }, times: 1 })],
    [
      'the phone stores only a part',
      async () => {
        // Taken before the spy replaces it, or the mock would call itself.
        const { set } = secureStore;
        jest.spyOn(secureStore, 'set').mockImplementation(async (key, value) => {
          // By then tesselcashback is stored and harborhome is not. The next start undoes an
          // interrupted replace before it looks for newer values, as leftovers would otherwise
          // count as newer and the brand would be skipped.
          if (key === 'userId_harborhome') throw new Error('The phone is full');
          return set(key, value);
        });
      },
    ],
  ])('stays there when %s, until a later start has stored it', async (_case, fail) => {
    await fail();
    await migrateStorage();
    jest.restoreAllMocks();
    expect(await received()).toEqual([1, 0]);

    await migrateStorage();
    expect(await stored()).toEqual(taken);
    expect(await received()).toEqual([2, 1]);
  });

  // After storing, the mark is "stored" instead of "waiting". The second run therefore only
  // repeats the deletion, which gives [1, 2], and what was wiped in between stays away.
  it('does not come back when only its deletion has failed', async () => {
    await sandbox.answer({ path: deleting, status: 500, body: {}, times: 1 });
    await migrateStorage();
    await SecureStorageService.wipeSecureStorage();

    await migrateStorage();

    expect(await secureStore.get('userId_harborhome')).toBeNull();
    expect(await received()).toEqual([1, 2]);
  });

  // One newer value keeps out all older ones of its brand: the older refresh token was not
  // encrypted under the newer key. The other brand is still taken over.
  it('takes the place of nothing newer', async () => {
    await new BrandSecrets('harborhome').write('encryptionKey', 'newer');

    await migrateStorage();

    const { userId_tesselcashback, userIdHash_tesselcashback } = taken;
    const others = Object.fromEntries(Object.keys(taken).map(key => [key, null]));
    const newer = { encryptionKey_harborhome: 'newer' };
    expect(await stored()).toEqual({ ...others, userId_tesselcashback, userIdHash_tesselcashback, ...newer });
  });

  it('keeps nobody waiting for longer than three seconds, and is stored when it comes', async () => {
    jest.useFakeTimers();
    // A placeholder until the promise below hands over its `resolve`, which happens at once.
    let give = (_older: object) => {};
    jest.spyOn(AppNativeChannel, 'olderSecrets').mockReturnValue(new Promise(resolve => (give = resolve)));
    // Not awaited, so that the read queues up behind a migration that still waits for the native
    // side.
    const migrating = migrateStorage();
    const reading = SecureStorageService.readUserId();
    await jest.advanceTimersByTimeAsync(3000);
    expect(await reading).toBe('');

    // The late answer settles the promise that the migration still holds, so it is stored in a
    // second turn without asking again.
    give(older);
    await migrating;
    jest.useRealTimers();
    expect(await stored()).toEqual(taken);
  });
});
