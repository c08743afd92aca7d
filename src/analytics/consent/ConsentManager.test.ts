import type { Box as Boxes } from '@/core/storage/Box';
import type * as Bridge from '@/platform/ConsentBridge';
import { startSandbox } from '../../../sandbox/startSandbox';
import type * as Manager from './ConsentManager';

const sandbox = startSandbox();
const refused = { C0001: 0, C0002: 0, M0002: 0, C0003: 0, C0004: 0 };

/** The app as a new process, with what the phone has stored. */
function startApp(stored: unknown) {
  jest.resetModules();
  const { Box } = require('@/core/storage/Box') as { Box: typeof Boxes };
  const { ConsentBridge } = require('@/platform/ConsentBridge') as typeof Bridge;
  const { ConsentManager } = require('./ConsentManager') as typeof Manager;
  const box = Box.open('oneTrustBox');
  box.set('oneTrustConsentGroups', stored);
  const onChange = jest.spyOn(ConsentBridge, 'onChange');
  return {
    ConsentManager,
    change: async (category: string, status: number) => onChange.mock.calls[0][0](category, status),
    stored: () => box.get('oneTrustConsentGroups'),
  };
}

it.each([
  { stored: undefined, choices: { C0003: 1 }, expected: ['functional'] },
  { stored: undefined, choices: { C0002: 1, M0002: 1 }, expected: ['performance'] },
  { stored: 'damaged', choices: { C0001: 1 }, expected: ['mandatory'] },
  { stored: ['mandatory'], choices: { C0003: 1 }, expected: ['mandatory'] },
])('with $stored on the phone and $choices in the SDK, $expected counts', async ({ stored, choices, expected }) => {
  await sandbox.setConsent({ ...refused, ...choices });
  const app = startApp(stored);

  expect(await app.ConsentManager.currentGroups()).toEqual(expected);
});

it.each([
  { stored: ['mandatory', 'functional'], category: 'C0003', status: 0, expected: ['mandatory'] },
  { stored: ['mandatory'], category: 'M0002', status: -1, expected: ['mandatory', 'performance'] },
  { stored: ['mandatory'], category: 'X0001', status: 1, expected: ['mandatory'] },
  // Without a list analytics would stay on.
  { stored: undefined, category: 'C0003', status: 0, expected: ['mandatory'] },
  { stored: undefined, category: 'C0002', status: 0, expected: undefined },
])('$status for $category turns $stored into $expected', async ({ stored, category, status, expected }) => {
  await sandbox.setConsent(refused);
  const app = startApp(stored);
  await app.ConsentManager.initialize();

  await app.change(category, status);

  expect(app.stored()).toEqual(expected);
});

it('allows analytics and asks for a choice while none is known', async () => {
  await sandbox.answer({ path: '/__sandbox/native/consent.start', status: 500, body: { code: 'offline' } });
  const app = startApp(undefined);

  expect(await app.ConsentManager.currentGroups()).toEqual(['mandatory', 'functional']);
  await app.ConsentManager.showBannerIfNeeded();

  expect(await sandbox.received('/__sandbox/native/consent.showBanner')).toHaveLength(1);
});

it('shows its banner also when the SDK takes long to come up', async () => {
  await sandbox.answer({ path: '/__sandbox/native/consent.start', delayMs: 100 });
  await startApp(undefined).ConsentManager.showBannerIfNeeded();

  const received = (await sandbox.received()).map(({ path }) => path.replace('/__sandbox/native/', ''));
  expect(received).toContain('consent.showBanner');
  expect(received.indexOf('consent.shouldShowBanner')).toBeGreaterThan(received.indexOf('consent.statusOf'));
});
