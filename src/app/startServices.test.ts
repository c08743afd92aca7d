import { startSandbox } from '../../sandbox/startSandbox';
import { startServices } from './startServices';
import { startStep } from './startStep';

const sandbox = startSandbox();
const pathsOf = async () => (await sandbox.received()).map(({ path }) => path);
const settle = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

it('asks the bank for everything once, and nothing has to be reported', async () => {
  startServices();
  await settle(300);

  const all = await pathsOf();
  const paths = all.filter(path => !path.startsWith('/__sandbox'));
  expect(paths.length).toBeGreaterThan(30);
  expect(paths).toEqual([...new Set(paths)]);
  expect(all).not.toContain('/__sandbox/native/crash.recordError');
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

  expect(await sandbox.received('/__sandbox/native/crash.recordError')).toMatchObject([
    { body: [{ reason: 'The start of "sample" failed' }] },
  ]);
});
