import { fetchEula } from '@/content/fetching/prefetchContent';
import { BrandModel } from '@/core/brand/BrandModel';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { session } from '@/core/session/Session';
import { Box } from '@/core/storage/Box';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { TimeoutError } from '@/core/util/withTimeLimit';
import { secureStore } from '@/platform/secureStore';
import { startSandbox } from '../../sandbox/startSandbox';
import { redirect } from './redirect';
import { emptyRoute } from './startWithEmptyPages';

const sandbox = startSandbox();

const steps = {
  onboarding: () => LocalStorageService.setOnboardingSeen(),
  agreement: () => LocalStorageService.saveEulaAcceptedData({}),
  brand: () => BrandRepository.saveBrands([BrandModel.decode({ brandId: 'harborhome', isSelected: true })]),
};

const takeFirstSteps = () => Object.values(steps).forEach(take => take());

beforeEach(async () => {
  for (const name of ['brand', 'infoBox']) Box.open(name).clear();
  await SecureStorageService.clearTokens();
});

const open = (path: string) => redirect(path, emptyRoute(path));

it.each([
  ['/', [], '/onboarding'],
  ['/brand-selection', ['onboarding'], '/eula'],
  ['/', ['onboarding', 'agreement'], '/brand-selector-intro'],
  ['/brand-selection', ['onboarding', 'agreement'], undefined],
  ['/', ['onboarding', 'agreement', 'brand'], undefined],
  ['/home', ['onboarding', 'agreement', 'brand'], '/'],
  // It offers to go on with one card, which would take the others away.
  ['/brand-selector-intro', ['onboarding', 'agreement', 'brand'], '/'],
  ['/brand-selector-intro', ['onboarding', 'agreement'], undefined],
] as const)('%s after %j leads to %s', async (path, done, expected) => {
  for (const step of done) steps[step]();
  expect(await open(path)).toBe(expected);
});

it.each([
  ['a token of an earlier run', true, false, '/'],
  ['a session whose token is gone', false, true, '/'],
  ['a sign-in in this run', true, true, undefined],
])('%s: token %s, session %s, the home leads to %s', async (_case, hasToken, isOpen, expected) => {
  takeFirstSteps();
  if (hasToken) await sandbox.signIn();
  if (isOpen) session.open();
  expect(await open('/home')).toBe(expected);
});

it('throws nobody out of an open account because the phone does not give the token in time', async () => {
  takeFirstSteps();
  await sandbox.signIn();
  session.open();
  const reading = jest.spyOn(secureStore, 'get').mockRejectedValue(new TimeoutError('No answer'));
  expect(await open('/home')).toBeUndefined();
  reading.mockRestore();
});

it('asks again for a new agreement that the bank has published, before the next sign-in', async () => {
  takeFirstSteps();
  LocalStorageService.saveEulaVersion('1.0.3');
  expect(await open('/')).toBeUndefined();

  await sandbox.changeContent('eula_page', { legal: [{ id: 'eula', title: 'New', version: '2', html: '<p>New</p>' }] });
  await fetchEula();
  expect(await open('/')).toBe('/eula');
  for (const path of ['/brand-selection', '/find-my-account']) expect(await open(path)).toBeUndefined();
  session.begin('access');
  expect(await open('/home')).toBeUndefined();
  session.open();
  expect(await open('/')).toBeUndefined();
  session.end();

  LocalStorageService.saveEulaVersion('2');
  expect(await open('/')).toBeUndefined();
});
