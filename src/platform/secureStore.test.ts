import { deviceSecureStore } from './deviceSecureStore';
import { secureStore } from './secureStore';

const { set } = deviceSecureStore;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('ends the wait for a write after three seconds, and lets it take the place of nothing newer when it comes', async () => {
  let end = () => {};
  const isEnded = new Promise<void>(resolve => (end = resolve));
  jest.spyOn(deviceSecureStore, 'set').mockImplementationOnce((...entry) => isEnded.then(() => set(...entry)));
  const late = secureStore.set('token', 'old').catch(String);
  await jest.advanceTimersByTimeAsync(3000);
  expect(await late).toMatch('TimeoutError');

  const newer = secureStore.set('token', 'new');
  expect(await secureStore.get('other')).toBeNull();
  end();
  await newer;

  expect(await secureStore.get('token')).toBe('new');
});

it('lets a write that never ends keep nobody from the entry for longer than half a minute', async () => {
  jest.spyOn(deviceSecureStore, 'set').mockReturnValueOnce(new Promise(() => undefined));
  secureStore.set('token', 'old').catch(() => undefined);
  await jest.advanceTimersByTimeAsync(30_000);

  await secureStore.set('token', 'new');

  expect(await secureStore.get('token')).toBe('new');
});
