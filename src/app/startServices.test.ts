import { waitFor } from '@testing-library/react-native';
import { LoaderService } from '@/components/loader/LoaderService';
import { wordsMayChange } from '@/content/fetching/wordsMayChange';
import { updateSavedBrands } from '@/features/brand/controllers/updateSavedBrands';
import { router } from '@/navigation/Router';
import { emptyRoute, startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../sandbox/startSandbox';
import { startServices } from './startServices';
import { startStep } from './startStep';

const sandbox = startSandbox();
const pathsOf = async () => (await sandbox.received()).map(({ path }) => path);
const pagesOf = async () => (await pathsOf()).filter(path => path.startsWith('/content/'));

it('asks the bank for everything once, for most of it when nobody waits, and has nothing to report', async () => {
  LoaderService.showLoader();
  startServices(Promise.resolve({ updateSavedBrands }));
  await waitFor(async () => expect((await pagesOf()).join()).toContain('global-alerts'));
  await new Promise(resolve => setTimeout(resolve, 300));
  expect((await pagesOf()).length).toBeLessThan(5);

  LoaderService.hideLoader();
  await waitFor(async () => expect((await pagesOf()).length).toBeGreaterThan(30));

  const all = await pathsOf();
  const paths = all.filter(path => !path.startsWith('/__sandbox'));
  expect(paths).toEqual([...new Set(paths)]);
  expect(all).not.toContain('/__sandbox/native/crash.recordError');
});

it('lets no words change while somebody signs up', async () => {
  await startWithEmptyPages('/', '/find-my-account/registration');
  expect(wordsMayChange.isNow()).toBe(true);
  await router.go('/find-my-account/registration');
  expect(wordsMayChange.isNow()).toBe(false);
});

it('lets late words show only while no page is open on which people agree to something', async () => {
  await startWithEmptyPages('/home', { ...emptyRoute('/payment/payment-source'), prepare: async () => undefined });
  expect(wordsMayChange.isBeforeConsent()).toBe(true);
  await router.go('/payment/payment-source');
  await router.go('/home');
  expect(wordsMayChange.isBeforeConsent()).toBe(false);
});

const broken = () => {
  throw new Error('broken');
};

it.each([
  { fault: 'throws', step: broken },
  { fault: 'fails', step: async () => broken() },
  { fault: 'never answers', step: () => new Promise(() => undefined) },
])('reports a service that $fault and goes on', async ({ step }) => {
  jest.useFakeTimers();
  const start = startStep('sample', step);
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  await start;

  await waitFor(async () =>
    expect(await sandbox.received('/__sandbox/native/crash.recordError')).toMatchObject([
      { body: [{ reason: 'The start of "sample" failed' }] },
    ]),
  );
});
