import { waitFor } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { SharedData } from '@/core/models/SharedData';
import { ApiErrorMapper } from '@/core/network/ApiErrorMapper';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { Box } from '@/core/storage/Box';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { startSandbox } from '../../../sandbox/startSandbox';
import { clientVariables, fetchClientVariables } from '../clientVariables';
import { errorMessages } from '../contentLists';
import { ContentStore, contentStore } from '../contentStore';
import { errorTexts } from '../errorTexts';
import { shownEulaVersion } from '../legalTexts';
import type { SubCapabilityId } from '../SubCapabilityId';
import { ContentPaths } from './ContentPaths';
import { fetchHomeContent, fetchOtherContent, showHomeContent } from './prefetchBrandContent';
import { fetchEula, prefetchGlobalContent } from './prefetchContent';
import { wordsMayChange } from './wordsMayChange';

const sandbox = startSandbox();
beforeEach(() => {
  for (const name of ['aemGlobalBox', 'aemBrandBox_tesselcashback', 'clientContentBox', 'propertyBox']) {
    Box.open(name).clear();
  }
  contentStore.globalDocuments = new Map();
});

const pathOf = (url: string) => new URL(url).pathname;
const loginPath = pathOf(ContentPaths.pageUrl('global', 'authentication', 'login_page'));
const homePath = pathOf(ContentPaths.pageUrl('tesselcashback', 'secureHome', 'secure_home_page'));
const contentRequests = async () =>
  (await sandbox.received()).map(({ path }) => path).filter(path => path.startsWith('/content/'));
const textOf = (store: ContentStore, page: SubCapabilityId, key: string) => store.page(page)?.texts.get(key)?.plainText;

/** Holds the answer of an address back until the test lets it come. A delay would be over too soon on a busy machine. */
function holdBack(path: string): () => void {
  const { fetch } = globalThis;
  let letCome = () => {};
  const isDue = new Promise<void>(resolve => {
    letCome = resolve;
  });
  globalThis.fetch = async (input, init) => {
    if (pathOf(input as string) === path) await isDue;
    return fetch(input, init);
  };
  return letCome;
}

it('fetches changed words at one start and shows them from the next start on', async () => {
  await sandbox.changeContent('login_page', { texts: { 'login-title': 'Welcome back' } });
  await prefetchGlobalContent();
  const secondStart = new ContentStore();
  await sandbox.changeContent('login_page', { texts: { 'login-title': 'Good morning' } });
  await prefetchGlobalContent();
  secondStart.loadGlobalContent();

  expect(textOf(contentStore, 'loginPage', 'login-title')).toBe('Welcome back');
  expect(textOf(secondStart, 'loginPage', 'login-title')).toBe('Welcome back');
  expect(textOf(new ContentStore(), 'loginPage', 'login-title')).toBe('Good morning');
});

it('changes no words above what somebody agrees to while they sign up', async () => {
  const isFree = observable.box(false);
  wordsMayChange.isNow = () => isFree.get();
  await sandbox.changeContent('registration_page', { texts: { 'esign-title': 'New' } });
  const fetching = prefetchGlobalContent();
  await waitFor(() => expect(Box.open('aemGlobalBox').get('registration_page')).toBeDefined());
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(textOf(contentStore, 'registrationPage', 'esign-title')).toBeUndefined();

  runInAction(() => isFree.set(true));
  await fetching;
  expect(textOf(contentStore, 'registrationPage', 'esign-title')).toBe('New');
});

it('asks for each document once, however many want it at the same time', async () => {
  await Promise.all([prefetchGlobalContent(), prefetchGlobalContent()]);

  const paths = await contentRequests();
  expect(paths).toContain(loginPath);
  expect(paths).toHaveLength(new Set(paths).size);
});

it.each([
  ['answers 500', { status: 500 }],
  ['refuses the query', { body: { errors: [{ message: 'busy' }] } }],
  ['cannot be reached', { status: 0 }],
  ['sends something else', { body: '<html>' }],
  ['sends an empty document', { body: {} }],
  ['sends a document without data', { body: { data: null } }],
  ['sends an excuse', { body: { message: 'Please try again later.' } }],
  ['has no page there', { body: { data: { screenByPath: { item: null } } } }],
])('keeps a page’s stored words when the server %s, and updates the others', async (_case, answer) => {
  await sandbox.changeContent('login_page', { texts: { title: 'Old' } });
  await sandbox.changeContent('forgot_page', { texts: { title: 'Old' } });
  await prefetchGlobalContent();
  await sandbox.changeContent('forgot_page', { texts: { title: 'New' } });
  await sandbox.answer({ path: loginPath, ...answer });

  await prefetchGlobalContent();

  const nextStart = new ContentStore();
  expect(textOf(nextStart, 'loginPage', 'title')).toBe('Old');
  expect(textOf(nextStart, 'forgotPage', 'title')).toBe('New');
});

it('says what the bank wants said for its error codes, also after the server sent an empty list', async () => {
  ApiErrorMapper.source = errorTexts;
  expect(ApiErrorMapper.messageForCode('04061')).toMatch(/^It's not you!/);

  await errorMessages.fetch();
  await sandbox.answer({
    path: pathOf(ContentPaths.errorMessagesUrl),
    body: { data: { errorMessageListByPath: { item: null } } },
  });
  await errorMessages.fetch();

  expect(ApiErrorMapper.messageForCode('04061')).toMatch(/The information you entered/);
});

it('compares only with an agreement of which the bank has published the version', async () => {
  const builtIn = [undefined, '1.0.3'];
  expect([contentStore.eulaVersion, shownEulaVersion()]).toEqual(builtIn);

  for (const version of ['1.0.4', '', '1.0.5']) {
    await sandbox.changeContent('eula_page', {
      legal: [{ id: 'eula', title: 'Agreement', version, html: '<p>New</p>' }],
    });
    await fetchEula();
    expect([contentStore.eulaVersion, shownEulaVersion()]).toEqual(version ? [version, version] : builtIn);
  }
});

it('takes the agreement from its own page, also when that comes last', async () => {
  const legal = (version: string) => ({ legal: [{ id: 'eula', title: 'Agreement', version, html: '<p>New</p>' }] });
  await sandbox.changeContent('policies_and_terms_content', legal('1'));
  await sandbox.changeContent('eula_page', legal('2'));
  await prefetchGlobalContent();

  await fetchEula();

  expect(contentStore.eulaVersion).toBe('2');
});

it('keeps the brand’s own phone number when the server fails', async () => {
  expect(clientVariables()).toMatchObject({ clientCsPhone: '1-800-555-5555', accountVantelBannerSuppressDays: 5 });
  const path = pathOf(ContentPaths.clientVariablesUrl('tesselcashback'));
  const item = { clientCsPhone: '1-800-555-0100', bankName: { odd: 1 }, accountVantelBannerSuppressDays: '7' };
  await sandbox.answer({ path, times: 1, body: { data: { clientVariableByPath: { item } } } });
  await fetchClientVariables('global');
  await sandbox.answer({ path, status: 500 });

  await fetchClientVariables('global');

  expect(clientVariables()).toMatchObject({
    clientCsPhone: '1-800-555-0100',
    bankName: null,
    accountVantelBannerSuppressDays: 7,
  });
});

describe('after sign-in', () => {
  afterEach(() => {
    session.end();
    BrandRepository.setPrivateSiteName('tesselcashback');
  });

  it('asks for each page once, and for those about rewards only where the account has some', async () => {
    const accountSettings = { ...SharedData.empty.accountSettings, isRewardsEnabled: false };
    controllerOf(SharedDataRepository).show({ ...SharedData.empty, accountSettings });
    await fetchHomeContent();
    expect(await contentRequests()).toContain(homePath);
    await fetchOtherContent();
    const paths = await contentRequests();
    expect(paths.filter(path => path.includes('/rewards/'))).toEqual([]);
    expect(paths).toHaveLength(new Set(paths).size);

    controllerOf(SharedDataRepository).updateSettings({ isRewardsEnabled: true });
    await fetchOtherContent();
    expect((await contentRequests()).some(path => path.includes('/rewards/'))).toBe(true);
  });

  it('keeps nobody waiting: what the home shows has 3 s, and what is late shows when it comes', async () => {
    await sandbox.changeContent('secure_home_page', { texts: { title: 'Late' } });
    await sandbox.changeContent('account_setting_main_page', { texts: { title: 'In time' } });
    const letHomeCome = holdBack(homePath);
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    const fetching = fetchHomeContent();
    await jest.advanceTimersByTimeAsync(3000);
    jest.useRealTimers();
    await fetching;

    expect(textOf(contentStore, 'accountSettingMainPage', 'title')).toBe('In time');
    expect(textOf(contentStore, 'secureHomePage', 'title')).toBeUndefined();
    letHomeCome();
    await waitFor(() => expect(textOf(contentStore, 'secureHomePage', 'title')).toBe('Late'));
  });

  it('opens the home with the words of the last time, but only with all that texts need of this very brand', async () => {
    await sandbox.changeContent('secure_home_page', { texts: { title: 'Last time' } });
    await fetchHomeContent();
    const variables = Box.open('clientContentBox');
    const stored = variables.get('clientContentAem');
    session.end();

    await sandbox.changeContent('secure_home_page', { texts: { title: 'New' } });
    const opensWith = async () => {
      await sandbox.answer({ path: homePath, delayMs: 300, times: 1 });
      await showHomeContent();
      return textOf(contentStore, 'secureHomePage', 'title');
    };
    expect(await opensWith()).toBe('Last time');
    await waitFor(() => expect(textOf(contentStore, 'secureHomePage', 'title')).toBe('New'));

    await sandbox.changeContent('secure_home_page', { texts: { title: 'Newest' } });
    variables.clear();
    expect([stored, await opensWith()]).toEqual([expect.anything(), 'Newest']);
  });

  it('keeps no words of the site to which the account turned out not to belong, however late they are', async () => {
    const late = { data: { screenByPath: { item: { text: [{ id: 'title', plainText: 'Wrong site' }] } } } };
    const lateVariables = { data: { clientVariableByPath: { item: { bankName: 'Wrong bank' } } } };
    await sandbox.answer(
      { path: homePath, body: late, delayMs: 300 },
      { path: pathOf(ContentPaths.clientVariablesUrl('tesselcashback')), body: lateVariables, delayMs: 300 },
    );
    await sandbox.changeContent('secure_home_page', { texts: { title: 'Right site' } });
    const fetching = fetchHomeContent();

    BrandRepository.setPrivateSiteName('harborhome');
    await Promise.all([fetchHomeContent(), fetching]);

    expect(textOf(contentStore, 'secureHomePage', 'title')).toBe('Right site');
    expect(clientVariables().bankName).not.toBe('Wrong bank');
  });

  it('changes no words above what somebody agrees to', async () => {
    const isFree = observable.box(false);
    wordsMayChange.isNow = () => isFree.get();
    await sandbox.changeContent('promo_plans', { texts: { title: 'New' } });
    const item = { bankName: 'Another Bank' };
    await sandbox.answer({
      path: pathOf(ContentPaths.clientVariablesUrl('tesselcashback')),
      body: { data: { clientVariableByPath: { item } } },
    });
    const fetching = Promise.all([fetchOtherContent(), fetchClientVariables('brandSpecific')]);
    await new Promise(resolve => setTimeout(resolve, 500));
    const shown = () => [textOf(contentStore, 'promoPlans', 'title'), clientVariables().bankName];
    const before = shown();

    runInAction(() => isFree.set(true));
    await fetching;

    expect([before, shown()]).toEqual([
      [undefined, 'Dravo Capital Bank'],
      ['New', 'Another Bank'],
    ]);
  });

  it('shows the other pages although one is late, and nothing after a log-out', async () => {
    await sandbox.changeContent('promo_plans', { texts: { title: 'Plans' } });
    const letHomeCome = holdBack(homePath);
    const home = fetchHomeContent();
    await fetchOtherContent();
    expect(textOf(contentStore, 'promoPlans', 'title')).toBe('Plans');
    expect(contentStore.page('secureHomePage')).toBeUndefined();
    await home;

    letHomeCome();
    const fetching = fetchOtherContent();
    session.end();
    await fetching;
    expect(contentStore.page('promoPlans')).toBeUndefined();
  });

  it('gives brands without a look of their own the default brand’s backgrounds', async () => {
    LocalStorageService.saveClientProperties({ isBrandUnificationEnabled: true });
    const images = { 'secure-home-auto-pay-bg': '/en/harbor/assets/a.png', 'other-image': '/en/harbor/assets/b.png' };
    await sandbox.changeContent('secure_home_page', { images });

    await fetchHomeContent();

    const page = contentStore.page('secureHomePage');
    expect(page?.images.get('secure-home-auto-pay-bg')?.path).toBe('/en/tesselcashback/assets/a.png');
    expect(page?.images.get('other-image')?.path).toBe('/en/harbor/assets/b.png');
  });
});
