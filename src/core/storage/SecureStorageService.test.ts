import { waitFor } from '@testing-library/react-native';
import { secureStore } from '@/platform/secureStore';
import { startSandbox } from '../../../sandbox/startSandbox';
import { BrandRepository } from '../brand/BrandRepository';
import { TimeoutError } from '../util/withTimeLimit';
import { SecureStorageService } from './SecureStorageService';

const sandbox = startSandbox();
const { get: readEntry, set: writeEntry } = secureStore;

afterEach(() => jest.restoreAllMocks());
beforeEach(async () => {
  BrandRepository.setBrandKey('harborhome');
  await SecureStorageService.wipeSecureStorage();
});

const reply = (tokens: Record<string, unknown> = {}) => ({
  tokens: { accessToken: 'access-1', refreshToken: 'refresh-1', expiresIn: 3600, ...tokens },
});
const refuse = async () => {
  throw new Error('The phone is locked');
};

it('reads back what a sign-in has stored, encrypted and apart from other brands', async () => {
  const written = jest.spyOn(secureStore, 'set');

  expect(await SecureStorageService.saveTokens(reply())).toBe(true);

  expect(await sandbox.storedTokens()).toEqual(['access-1', 'refresh-1']);
  expect(JSON.stringify(written.mock.calls)).not.toMatch(/access-1|refresh-1/);
  expect(await readEntry('oktaExpiresIn_harborhome')).toBe('3600');
  BrandRepository.setBrandKey('summit');
  expect(await sandbox.storedTokens()).toEqual([null, null]);
});

describe('a save that cannot be completed changes nothing and says so', () => {
  beforeEach(() => SecureStorageService.saveTokens(reply()));
  const next = reply({ accessToken: 'access-2', refreshToken: 'refresh-2' });

  it.each([{}, null, { tokens: 'none' }, reply({ accessToken: null })])('when the reply is %j', async odd => {
    expect(await SecureStorageService.saveTokens(odd)).toBe(false);
    expect(await sandbox.storedTokens()).toEqual(['access-1', 'refresh-1']);
  });

  it.each([
    ['makes no key', { path: '/__sandbox/native/encryption.generateKey', body: { result: null } }],
    ['cannot encrypt', { path: '/__sandbox/native/encryption.encrypt', status: 500, body: { code: 'error' } }],
  ])('when the native side %s', async (_case, answer) => {
    await sandbox.answer({ ...answer, times: 1 });

    expect(await SecureStorageService.saveTokens(next)).toBe(false);
    expect(await sandbox.storedTokens()).toEqual(['access-1', 'refresh-1']);
  });

  it.each([1, 2, 3, 4, 5, 6])('when the phone is locked before entry %i is written', async count => {
    let writes = 0;
    jest.spyOn(secureStore, 'set').mockImplementation((key, value) => {
      writes += 1;
      return writes < count ? writeEntry(key, value) : refuse();
    });
    expect(await SecureStorageService.saveTokens(next)).toBe(false);
    jest.restoreAllMocks();

    expect(await sandbox.storedTokens()).toEqual(['access-1', 'refresh-1']);
  });
});

it.each(['brandKeys', 'beforeInterruption_harborhome', 'encryptionKey_harborhome', 'oktaAccessToken_harborhome'])(
  'lets people sign in although the entry %s is damaged',
  async damaged => {
    const written = jest.spyOn(secureStore, 'set');
    jest.spyOn(secureStore, 'get').mockImplementation(key => {
      const isReadable = key !== damaged || written.mock.calls.some(([writtenKey]) => writtenKey === key);
      return isReadable ? readEntry(key) : refuse();
    });

    expect(await SecureStorageService.saveTokens(reply())).toBe(true);
    expect(await sandbox.storedTokens()).toEqual(['access-1', 'refresh-1']);
  },
);

it('lets people sign in although a save was interrupted and what stood there before is damaged', async () => {
  await writeEntry('beforeInterruption_harborhome', '{"encryptionKey":');

  expect(await SecureStorageService.saveTokens(reply())).toBe(true);
  expect(await sandbox.storedTokens()).toEqual(['access-1', 'refresh-1']);
});

it('takes one failed read for no answer: a moment later the phone may be unlocked', async () => {
  await SecureStorageService.saveTokens(reply());
  const reading = jest.spyOn(secureStore, 'get');

  for (const name of ['beforeInterruption', 'oktaAccessToken', 'encryptionKey']) {
    const failsOnce = jest.fn(refuse);
    reading.mockImplementation(key =>
      key.startsWith(name) && failsOnce.mock.calls.length === 0 ? failsOnce() : readEntry(key),
    );
    expect(await SecureStorageService.getAccessToken()).toBe('access-1');
    expect(failsOnce).toHaveBeenCalled();
  }
});

describe('a phone that does not answer in time', () => {
  const isLate = async () => {
    throw new TimeoutError('No answer');
  };
  beforeEach(() => SecureStorageService.saveTokens(reply()));

  it('is asked once, and does not say that nothing is stored', async () => {
    const reading = jest.spyOn(secureStore, 'get').mockImplementation(isLate);

    expect(await SecureStorageService.getAccessToken()).toBeUndefined();
    expect(await SecureStorageService.readUserIdHash()).toBeUndefined();
    expect(reading).toHaveBeenCalledTimes(2);
  });

  it.each(['beforeInterruption', 'oktaRefreshToken', 'encryptionKey', 'oktaScope'])(
    'loses nothing to a save during which it does not give %s',
    async name => {
      jest.spyOn(secureStore, 'get').mockImplementation(key => (key.startsWith(name) ? isLate() : readEntry(key)));
      const next = reply({ accessToken: 'access-2', refreshToken: undefined, scope: 'openid' });
      expect(await SecureStorageService.saveTokens(next, { keepRefreshToken: true })).toBe(false);
      jest.restoreAllMocks();

      expect(await sandbox.storedTokens()).toEqual(['access-1', 'refresh-1']);
    },
  );

  it('keeps no tokens after a log-out, also when a save was interrupted', async () => {
    jest.spyOn(secureStore, 'set').mockImplementation((key, value) => {
      return key.startsWith('oktaAccessToken') ? isLate() : writeEntry(key, value);
    });
    await SecureStorageService.saveTokens(reply({ accessToken: 'access-2' }));

    await SecureStorageService.clearTokens({ alsoRefreshToken: true });
    jest.restoreAllMocks();

    expect(await sandbox.storedTokens()).toEqual([null, null]);
  });
});

it('keeps the refresh token when a refresh brings none, and drops it when a sign-in brings none', async () => {
  await SecureStorageService.saveTokens(reply());
  const withoutRefreshToken = reply({ accessToken: 'access-2', refreshToken: undefined });

  await SecureStorageService.saveTokens(withoutRefreshToken, { keepRefreshToken: true });
  expect(await sandbox.storedTokens()).toEqual(['access-2', 'refresh-1']);

  await SecureStorageService.saveTokens(withoutRefreshToken);
  expect(await sandbox.storedTokens()).toEqual(['access-2', null]);
});

it.each([2, 3, 4, 5, 6, 7])('keeps a new refresh token when the app ends before write %i of a refresh', async count => {
  await SecureStorageService.saveTokens(reply());
  let writes = 0;
  const end = () => (writes += 1) >= count;
  jest.spyOn(secureStore, 'set').mockImplementation((...entry) => (end() ? refuse() : writeEntry(...entry)));
  jest.spyOn(secureStore, 'delete').mockImplementation(refuse);
  const next = reply({ accessToken: 'access-2', refreshToken: 'refresh-2' });
  await SecureStorageService.saveTokens(next, { keepRefreshToken: true });
  jest.restoreAllMocks();

  expect((await sandbox.storedTokens())[1]).toBe('refresh-2');
});

it('gives a readable token at any moment of a save, and stores it for the brand that the save began with', async () => {
  await SecureStorageService.saveTokens(reply());

  const saving = SecureStorageService.saveTokens(reply({ accessToken: 'access-2' }));
  const meanwhile = SecureStorageService.getAccessToken();
  BrandRepository.setBrandKey('summit');
  await saving;

  expect(await meanwhile).toMatch(/^access-/);
  expect(await SecureStorageService.getAccessToken()).toBeNull();
  BrandRepository.setBrandKey('harborhome');
  expect(await SecureStorageService.getAccessToken()).toBe('access-2');
});

it('counts a secure store that cannot be read as signed out and reports it', async () => {
  await SecureStorageService.saveTokens(reply());
  jest.spyOn(secureStore, 'get').mockImplementation(refuse);

  expect(await SecureStorageService.getAccessToken()).toBeNull();

  const reports = await waitFor(async () => {
    const received = await sandbox.received('/__sandbox/native/crash.recordError');
    expect(received).not.toEqual([]);
    return received;
  });
  expect(reports[0].body).toMatchObject([
    { reason: 'getAccessToken Exception', exception: 'Error: The phone is locked' },
  ]);
});

it('signs out without losing the refresh token that biometric sign-in needs', async () => {
  await SecureStorageService.saveTokens(reply());
  const sessionId = await SecureStorageService.getSessionId();

  await SecureStorageService.clearTokens();
  expect(await sandbox.storedTokens()).toEqual([null, 'refresh-1']);
  expect(await SecureStorageService.getSessionId()).not.toBe(sessionId);

  await SecureStorageService.clearTokens({ alsoRefreshToken: true });
  expect(await sandbox.storedTokens()).toEqual([null, null]);
});

it('signs out as far as it can when an entry cannot be deleted', async () => {
  await SecureStorageService.saveTokens(reply({ idToken: 'id' }));
  const { delete: deleteEntry } = secureStore;
  jest
    .spyOn(secureStore, 'delete')
    .mockImplementation(key => (key.startsWith('oktaAccess') ? refuse() : deleteEntry(key)));

  await SecureStorageService.clearTokens();

  expect(await readEntry('oktaIdToken_harborhome')).toBeNull();
});

it('removes every secret of one brand and leaves the others, or removes all', async () => {
  const keys = new Set<string>();
  jest.spyOn(secureStore, 'set').mockImplementation((key, value) => {
    keys.add(key);
    return writeEntry(key, value);
  });
  const left = async () => {
    const values = await Promise.all([...keys].map(async key => [key, await readEntry(key)]));
    return values.flatMap(([key, value]) => (value === null ? [] : [key]));
  };
  for (const brand of ['harborhome', 'tesselcashback']) {
    BrandRepository.setBrandKey(brand);
    await SecureStorageService.saveTokens(reply({ idToken: 'id', scope: 'openid', tokenType: 'Bearer' }));
    await SecureStorageService.saveUserId('Jane_Roe');
    await SecureStorageService.saveLoginCookie('PF=1');
    await SecureStorageService.saveCashbackHeader('Tessel');
  }

  await SecureStorageService.deleteBrandSecureKeys('tesselcashback');
  expect((await left()).filter(key => key?.includes('tesselcashback'))).toEqual([]);
  expect((await left()).filter(key => key?.includes('harborhome'))).toHaveLength(12);

  await SecureStorageService.wipeSecureStorage();
  expect(await left()).toEqual([]);
});

it('remembers a user name in small letters, with the hash that tells who signs in again', async () => {
  expect(await SecureStorageService.hasUserId()).toBe(false);

  await SecureStorageService.saveUserId('Jane.Roe');

  expect(await SecureStorageService.readUserId()).toBe('jane.roe');
  expect(await SecureStorageService.readUserIdHash()).toMatch(/^[0-9a-f]{128}$/);
});

it('makes time-based session ids that never repeat', async () => {
  const ids = new Set<string>();
  for (let count = 0; count < 20; count += 1) {
    await SecureStorageService.renewSessionId();
    ids.add(await SecureStorageService.getSessionId());
  }

  expect(ids.size).toBe(20);
  for (const id of ids) expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-1[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
});
