import { waitFor } from '@testing-library/react-native';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { BrandModel } from '@/core/brand/BrandModel';
import { BrandRepository, switchBrand } from '@/core/brand/BrandRepository';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { Box } from '@/core/storage/Box';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { SecureHomeController } from '@/features/home/controllers/SecureHomeController';
import { homeRoutes } from '@/features/home/routes';
import { router } from '@/navigation/Router';
import { signOut } from '@/navigation/signOut';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { LoginController, submitLogin } from './LoginController';

const sandbox = startSandbox();
const accountPath = '/api/ac/v1/account/shared-data';
const summaryPath = '/api/ac/v1/account/summary';
const propertiesPath = '/api/ngac/cm/v1/clients/tesselcashback/properties';
const homeTextsPath = new URL(ContentPaths.pageUrl('tesselcashback', 'secureHome', 'secure_home_page')).pathname;

beforeAll(() => startWithEmptyPages('/', { ...homeRoutes[0], page: () => () => null }));
beforeEach(async () => {
  Box.open('propertyBox').clear();
  Box.open('brand').clear();
  await SecureStorageService.wipeSecureStorage();
  await router.go('/');
});

function signIn(username = 'jane_roe') {
  const login = controllerOf(LoginController);
  login.fill(username);
  login.setPassword('Sandbox-2024!');
  return submitLogin();
}

const clientsAt = async (path: string) =>
  (await sandbox.received(path)).map(({ headers }) => headers['x-accountcenter-client']);
const revokedTokens = async () =>
  (await sandbox.received('/__sandbox/native/OktaServiceApi.revokeAccess')).flatMap(({ body }) => body as string[]);

it('asks for everything once, and for the account before its texts, without which it opens, too', async () => {
  await sandbox.answer({ path: homeTextsPath, status: 500 });

  await signIn();
  void controllerOf(SecureHomeController).load();

  expect([session.isOpen, router.location]).toEqual([true, '/home']);
  const paths = (await sandbox.received()).map(({ path }) => path);
  for (const path of [accountPath, summaryPath, propertiesPath, homeTextsPath]) {
    expect(paths.filter(other => other === path)).toHaveLength(1);
  }
  expect(Math.max(paths.indexOf(accountPath), paths.indexOf(summaryPath))).toBeLessThan(paths.indexOf(homeTextsPath));
});

it('asks for an account under the name of its card, and under its own at once when somebody comes back', async () => {
  const signInUrl = 'https://c.dravocapital.example/ac/harborhome/login';
  switchBrand(BrandModel.decode({ brandId: 'harborhome', supportedCards: [{ signInUrl }] }));
  // Earlier releases leave that of another card.
  BrandRepository.setPrivateSiteName('summit');

  // What the card can do is the client's, too. The home asks for some of it by name.
  const clientsOfProperties = async () =>
    (await sandbox.received())
      .filter(({ path, query }) => path.endsWith('/properties') && !query.filter)
      .map(({ path }) => path.split('/').at(-2));
  const clients: string[] = [];

  for (const [username, ...names] of [
    ['jane_roe', 'harborhome', 'harborhomecredit'],
    ['jane_roe', 'harborhomecredit'],
    ['omar_lee', 'harborhome', 'harborhomecredit'],
    ['jane_roe', 'harborhomecredit'],
  ]) {
    clients.push(...names);
    await signIn(username);
    expect(session.isOpen).toBe(true);
    await waitFor(async () => expect(await clientsAt(summaryPath)).toEqual(clients));
    await waitFor(async () => expect(await clientsOfProperties()).toEqual(clients));
    await signOut();
  }
});

it.each([
  { failure: 'the phone cannot keep the tokens', path: '/__sandbox/native/encryption.encrypt' },
  { failure: 'the bank does not say whose account it is', path: accountPath },
  { failure: 'the bank does not say what the card offers', path: propertiesPath },
])('lets nobody in and keeps nothing alive when $failure', async ({ path }) => {
  await sandbox.answer({ path, status: 500, body: {} });

  await signIn();

  expect([session.isOpen, session.newToken, router.location]).toEqual([false, undefined, '/']);
  expect(OverlayRegistry.entries.at(-1)?.name).toBe('Error Dialog');
  await waitFor(async () =>
    expect(await revokedTokens()).toEqual(
      expect.arrayContaining([expect.stringMatching('access-'), expect.stringMatching('refresh-')]),
    ),
  );
  expect(await sandbox.storedTokens()).toEqual([null, null]);
});

it('leaves no tokens alive that come too late or that others replace', async () => {
  await sandbox.signIn();
  const [, replaced] = await sandbox.storedTokens();
  await signIn();
  await waitFor(async () => expect(await revokedTokens()).toEqual([replaced]));
  await signOut();
  await waitFor(async () => expect(await revokedTokens()).toHaveLength(3));

  jest.useFakeTimers();
  await sandbox.answer({ path: '/__sandbox/native/OktaServiceApi.authorization', delayMs: 100 });
  const signingIn = signIn();
  await jest.advanceTimersByTimeAsync(31_000);
  jest.useRealTimers();
  await signingIn;

  expect(session.isOpen).toBe(false);
  await waitFor(async () => expect(await revokedTokens()).toHaveLength(5));
});

it('shows nothing of an account that could not be opened to whoever signs in next', async () => {
  await sandbox.answer({ path: accountPath, body: {}, times: 1 }, { path: summaryPath, delayMs: 1000, times: 1 });

  await signIn('jane_roe');
  await signIn('omar_lee');
  await new Promise(resolve => setTimeout(resolve, 1000));

  expect(controllerOf(SharedDataRepository).value?.firstName).toBe('Omar');
  expect((await controllerOf(AccountSummaryCache).get()).value).toMatchObject({ payment: { outstandingBalance: 0 } });
});

it('stays closed after a log-out in the middle, and lets people sign in again', async () => {
  await sandbox.answer({ path: accountPath, delayMs: 1000, times: 1 });
  const signingIn = signIn();
  await waitFor(() => expect(router.location).toBe('/home'));

  await signOut();
  await signingIn;

  expect([session.isOpen, router.location]).toEqual([false, '/']);
  expect(await sandbox.storedTokens()).toEqual([null, null]);
  await signIn();
  expect([session.isOpen, router.location]).toEqual([true, '/home']);
});
